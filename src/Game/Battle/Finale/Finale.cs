namespace Fortress.Game;

/// <summary>
/// What happens between the blow that decides a battle and its result. Time slows down until the last card breaks; then the
/// fortress falls, or night falls over the player.
/// </summary>
public sealed class Finale : SceneObject
{
    readonly Board board;
    readonly LastBlow blow;
    Epilogue? epilogue;

    public Finale(Board board)
    {
        this.board = board;
        Size = board.Size;
        blow = Add(new LastBlow(board));
        Add(new Director(this, board.Data));
    }

    /// <summary>The stars that have been won: they hover there for the page that follows.</summary>
    public IReadOnlyList<SceneObject> Stars => epilogue?.Stars ?? [];

    /// <summary>Made at the last blow, so that its pictures are there when the card has broken.</summary>
    Epilogue Prepare(bool won)
    {
        if (epilogue is not null && won == epilogue is Downfall)
            return epilogue;
        // The attacker has fallen first, and then the fortress with him.
        epilogue?.Destroy();
        return epilogue = Add<Epilogue>(won ? new Downfall(board) : new Nightfall(board));
    }

    sealed class Director(Finale finale, GameSceneData data) : Component
    {
        const int AllCards = 6;

        BattleSlot? last;
        bool ends;

        protected override void Update()
        {
            if (last is null)
                LookForLastBlow();
            // A result that comes early doesn't say why.
            if (ends || !data.ItsEndGame || !data.EndsBy(data.TurnNumber))
                return;
            ends = true;
            bool won = IsWon(data.Player.NumberKilledCard, data.Opponent.NumberKilledCard);
            Run(finale.Prepare(won).Play(last));
        }

        /// <summary>A card without health counts as dead only later, but everybody can see what that will mean.</summary>
        void LookForLastBlow()
        {
            BattleSlot? beaten = null;
            (int kills, int losses) = (data.Player.NumberKilledCard, data.Opponent.NumberKilledCard);
            foreach (BattleSlot slot in finale.board.Slots)
            {
                if (slot.Card is null || slot.Data is not { Health: <= 0, Killed: false })
                    continue;
                beaten = slot;
                (kills, losses) = slot.Side == Party.OPP ? (kills + 1, losses) : (kills, losses + 1);
            }
            if (beaten is null || !Ending.IsReached(data.TurnNumber, kills, losses))
                return;
            // In overtime the blows that are still to come may make both sides equal again.
            if (data.ActioninPlaying && kills < AllCards && losses < AllCards)
                return;
            last = beaten;
            LightAroundCards.NotActiveLightAllCards = true;
            bool won = IsWon(kills, losses);
            Run(finale.blow.Land(last, won));
            Run(PrepareSoon(won));
        }

        /// <summary>New players win their first battle whatever stands: the story goes on with its chest.</summary>
        static bool IsWon(int kills, int losses) => !Server.PassedTutorial || Ending.IsWon(kills, losses);

        /// <summary>While time stands still there is time enough.</summary>
        IEnumerable<Wait> PrepareSoon(bool won)
        {
            yield return Seconds(.3f);
            if (!ends)
                finale.Prepare(won);
        }

        protected override void SwitchedOff() => Stage.Clock.Pace = 1;
    }
}
