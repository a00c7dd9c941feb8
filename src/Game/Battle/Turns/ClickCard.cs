namespace Fortress.Game;

/// <summary>What a finger does with a card in battle: choose it as attacker or target, or hold it to read about it.</summary>
public sealed class ClickCard(BattleSlot slot, Board board) : Component
{
    /// <summary>Holding a card opens its page, also in several goes. What is shorter is a tap and doesn't count.</summary>
    const float HoldSeconds = 1, ShortestHold = .25f;

    /// <summary>Tutorial steps: the first attacker can be chosen, and everything is free.</summary>
    const int FirstChoice = 15, FreeChoice = 17;

    public required SceneObject BackPaperCardEvent_Page { get; init; }

    readonly GameSceneData GameSceneData = board.Data;
    float held, pressed;

    /// <summary>The card itself says when a tap doesn't count.</summary>
    protected override void Created() => (slot.Clicked, slot.Always) = (slot.Side == Party.PLY ? ChooseAttacker : ChooseTarget, true);

    protected override void Update()
    {
        if (!slot.IsPressed)
        {
            held += pressed < ShortestHold ? 0 : pressed;
            pressed = 0;
        }
        else if (CanRead && held + (pressed += Stage.Clock.Delta) >= HoldSeconds)
            OpenPaper();
    }

    void OpenPaper()
    {
        held = pressed = 0;
        CardPaperBack_Button.Paper_CardName = $"CardPaper_{slot.Side}{slot.Number}";
        BackPaperCardEvent_Page.Active = GameSceneData.isshow_CardPaper = true;
        LightAroundCards.NotActiveLightAllCards = true;
    }

    bool CanRead => slot.Data.Health > 0 && TapRules.Counts && GameSceneData is { Turn: true, isshow_CardPaper: false, ItsEndGame: false }
        && Server.PassedTutorial && (slot.Side == Party.PLY || slot.Data.Exposed);

    /// <summary>One action a turn: it is still the player's while everybody looks at what the first one did.</summary>
    bool CanChoose => slot.Data.Health > 0 && TapRules.Counts && !TurnController.is_ActionPlaying
        && (GameSceneData.Turn ? !GameSceneData.ActioninPlaying : TurnController.IsPlayerNext)
        && GameSceneData is { isshow_CardPaper: false, ItsEndGame: false };

    void ChooseAttacker()
    {
        int step = Server.TutorialStep;
        if (!CanChoose || slot.Data.Used || step < (slot.Number == 1 ? FirstChoice : FreeChoice))
            slot.Refuse();
        else if (GameSceneData.Target_Origin != slot.Name)
        {
            GameSceneData.Target_Origin = slot.Name;
            LightAroundCards.ActiveLight_OriginsSelected[slot.Number - 1] = true;
            UISoundEffectController_GameScenes.CardSound_SelectOrigin[slot.Number - 1] = true;
        }
        else if (step >= FreeChoice)
        {
            GameSceneData.Target_Origin = null;
            LightAroundCards.CancelAction_OriginSelected = true;
        }
    }

    void ChooseTarget()
    {
        if (!CanChoose || GameSceneData.Target_Origin is not string attacker || (slot.Number > 1 && Server.TutorialStep < FreeChoice))
        {
            slot.Refuse();
            return;
        }
        GameSceneData.Target_Destination = slot.Name;
        TurnController.is_ActionPlaying = true;
        if (GameSceneData.Turn)
            LightAroundCards.NotActiveLightAllCards = true;
        else
            LightAroundCards.ActiveLight_Destination = true;
        int from = attacker[^1] - '0';
        board.Aim(Party.PLY, new ActionName(board[Party.PLY, from].Card!, from, slot.Number));
        UISoundEffectController_GameScenes.CardSound_SelectDestination[slot.Number - 1] = true;
    }
}
