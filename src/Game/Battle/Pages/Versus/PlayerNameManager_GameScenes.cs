namespace Fortress.Game;

/// <summary>Writes the name of one of both players into the text that it belongs to, in gold for the owner of a season ticket.</summary>
public sealed class PlayerNameManager_GameScenes(Party side) : Component
{
    readonly string side = side == Party.PLY ? "Player" : "Opponent";
    GameDataClass? written;

    protected override void Update()
    {
        if (Server_Game_Scene.Game_DataClass is not GameDataClass battle || battle == written)
            return;
        written = battle;
        PlayerNameManager.Write((Text)Object, battle.Text($"userName_{side}"), battle.Bool($"QuintarTicket_{side}"));
    }
}
