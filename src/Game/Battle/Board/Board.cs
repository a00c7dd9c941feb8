using System.Collections.Immutable;
using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>The battle ground with the places of the twelve cards: six of the opponent above, six of the player below.</summary>
public sealed class Board : SceneObject
{
    static readonly float[] Columns = [728, 415, 102];
    static readonly float[] Rows = [122, 486, 1020, 1384];

    readonly SceneObject cards;

    public Board(World world)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Data = world.Assets.GameSceneData;
        Sounds = Add(new SceneSounds("game", InitMusicBackground.MusicOf(world.Assets.MainData.Arena)));
        // Sounds are made one after the other, and this one is needed half a second from now.
        ClashSound = Sounds.Player("SidesClash");
        GrowthSounds = Sounds.Players("SaoundEffects_Ability_Effects");
        DeathSound = Sounds.Player("CardDies");
        Ground = Add(new Picture("grounds/battle"));
        Rail = Add(new SceneObject { Name = "Rail", Size = Size });
        Still = Add(new Still { Size = Size });
        cards = Add(new SceneObject { Name = "Cards", Size = Size });
        Opponent = [.. Enumerable.Range(1, 6).Select(number => Lay(Party.OPP, number, Data.Opponent))];
        Player = [.. Enumerable.Range(1, 6).Select(number => Lay(Party.PLY, number, Data.Player))];
        Slots = [.. Player, .. Opponent];
        Add(Effects);

        Listeners.Add(new ActionPlayingController(Data));
        foreach (Party side in Enum.GetValues<Party>())
            Add(new AnimStarterController(side, this));
        SoundPlayer[] rising = Sounds.Players("SoundHit");
        for (int i = 0; i < Slots.Count; i++)
        {
            rising[i].Side = Slots[i].HitSound.Side = HeardFrom(Slots[i].Number);
            GrowthSounds[i].Side = HeardFrom(i % 6 + 1);
            Slots[i].Add(new ActionEffects(Slots[i], this, rising[i]));
            Slots[i].Add(new AnimPlayer(Slots[i], this, Data));
        }
        // Everybody looks closer while everything on the board is slowed down.
        Add(new Animator { KeepsTime = true });
        Add(new CardExposureController(this));
        Add(new LightAroundCards(this));
        Add(new Pondering(this));
    }

    /// <summary>The battle that is shown.</summary>
    public GameSceneData Data { get; }

    /// <summary>The place of the battle: "grounds/battle" or one of "arenas-battle/01" to "25".</summary>
    public Picture Ground { get; }

    /// <summary>For what lies between ground and cards, so that cards and missiles pass above it: rail, clock, name plates.</summary>
    public SceneObject Rail { get; }

    /// <summary>Can take the place of ground, rail and cards that nobody moves.</summary>
    public Still Still { get; }

    /// <summary>In the order of their numbers.</summary>
    public IReadOnlyList<BattleSlot> Player { get; }

    /// <inheritdoc cref="Player"/>
    public IReadOnlyList<BattleSlot> Opponent { get; }

    /// <summary>The player's slots, then the opponent's.</summary>
    public IReadOnlyList<BattleSlot> Slots { get; }

    /// <summary>What flies and flashes above the cards.</summary>
    public Effects Effects { get; } = new();

    /// <summary>All sounds of the battle.</summary>
    public SceneSounds Sounds { get; }

    /// <summary>Of the opponent's cards: six for powers, six for health.</summary>
    public IReadOnlyList<SoundPlayer> GrowthSounds { get; }

    public SoundPlayer DeathSound { get; }

    /// <summary>Both sides run into each other on the page before the battle.</summary>
    public SoundPlayer ClashSound { get; }

    /// <summary>
    /// Who answers the clip events that the board doesn't know, such as "Power_HitCard2toCard5_PLY". Add them before the first action.
    /// </summary>
    public List<object> Listeners { get; } = [];

    /// <summary>No action is played while one of these is shown.</summary>
    public IReadOnlyList<SceneObject> DisconnectError_Pages { get; set; } = [];

    public BattleSlot this[Party side, int number] => (side == Party.PLY ? Player : Opponent)[number - 1];

    /// <summary>The cards that this side strikes at.</summary>
    public IReadOnlyList<BattleSlot> Facing(Party side) => side == Party.PLY ? Opponent : Player;

    /// <summary>Lights all cards that an action of this side will hit, so that everybody sees them before it does; null puts them out.</summary>
    public void Aim(Party side, ActionName? action)
    {
        ImmutableArray<Blow> blows = action is null ? [] : ActionPlan.Of(action).Blows;
        foreach (BattleSlot slot in Facing(side))
            slot.Blows = slot.Data.Health > 0 ? blows.Count(blow => blow.Reached.Contains(slot.Number)) : 0;
    }

    /// <summary>The side from which one hears what happens at the place of this number.</summary>
    public static float HeardFrom(int number) => (Columns[(number - 1) % 3] - Columns[1]) / Stage.CanvasWidth;

    /// <summary>All cards feel a heavy blow.</summary>
    public void Quake(float way = 9, float seconds = .3f) => cards.Shake(way, seconds);

    BattleSlot Lay(Party side, int number, BattleSide data) =>
        cards.Add(new BattleSlot(side, number, data.Cards[number - 1], this)
        {
            At = (Columns[(number - 1) % 3], Rows[(side == Party.PLY ? 2 : 0) + (number - 1) / 3]),
        });
}
