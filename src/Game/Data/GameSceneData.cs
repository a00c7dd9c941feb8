namespace Fortress.Game;

/// <summary>The battle that is being fought: both sides with their six cards, whose turn it is, and the result.</summary>
public sealed class GameSceneData
{
    public string? BattleID, GameMood, GameTime;

    public readonly BattleSide Player = new(), Opponent = new();

    /// <summary>It is the player's turn.</summary>
    public bool Turn = true;
    public int TurnNumber = 1;
    /// <summary>The attacker and the target of this turn, as the server is told.</summary>
    public string? Target_Origin, Target_Destination;

    /// <summary>The battle has been taken over and can begin.</summary>
    public bool DataReceived;
    public bool ActioninPlaying;
    /// <summary>The information of a battle card is open.</summary>
    public bool isshow_CardPaper;
    public bool ItsEndGame;

    /// <summary>The cup count after the battle, and the change that the result page shows.</summary>
    public int newPLYCup, PLYCupValue;
    public int CoinReward;
    /// <summary>The chest of the result; "NotValidChest" or "Fullchest" where there is none.</summary>
    public string? chest;

    /// <summary>Whether the battle is over when it comes to this turn.</summary>
    public bool EndsBy(int turn) => Ending.IsReached(turn, Player.NumberKilledCard, Opponent.NumberKilledCard);

    /// <summary>The last turn is over, and the battle goes on until one side is ahead.</summary>
    public bool IsInOvertime => TurnNumber > Ending.LastTurn && !EndsBy(TurnNumber);

    /// <summary>Takes over the battle as the server begins it.</summary>
    public void savedData(GameDataClass battle)
    {
        (BattleID, GameMood, GameTime) = (battle.BattleID, battle.GameMood, battle.GameTime);
        (Turn, TurnNumber) = (battle.Turn, battle.TurnNumber);
        Player.Take(battle, "Player");
        Opponent.Take(battle, "Opponent");
        (Player.NumberKilledCard, Opponent.NumberKilledCard) = (battle.NumberKilledCard_OPP, battle.NumberKilledCard_PLY);
        DataReceived = true;
    }
}

/// <summary>One of the two in a battle.</summary>
public sealed class BattleSide
{
    public string? userName, Avatar, Flag, StikerFlag;
    public readonly string?[] Badges = new string?[3];
    public int level, cup, ReceivedCup, ReceivedCoin;

    /// <summary>Stars, 0 to 3.</summary>
    public int Score;
    /// <summary>Cards of the other side that this one has killed.</summary>
    public int NumberKilledCard;

    /// <summary>Cards without health, dead or about to die.</summary>
    public int Beaten => Cards.Count(card => card.Health <= 0);

    /// <summary>In the order of the six slots.</summary>
    public readonly BattleCard[] Cards = [new(), new(), new(), new(), new(), new()];

    /// <param name="name">"Player" or "Opponent", by which the server's values of this side end.</param>
    internal void Take(GameDataClass battle, string name)
    {
        string? Text(string value) => battle.Text($"{value}_{name}");
        int Int(string value) => battle.Int($"{value}_{name}");
        bool Bool(string value) => battle.Bool($"{value}_{name}");

        (userName, Avatar, Flag, StikerFlag) = (Text("userName"), Text("Avatar"), Text("Flag"), Text("StikerFlag"));
        (level, cup, ReceivedCup, ReceivedCoin) = (Int("level"), Int("cup"), Int("ReceivedCup"), Int("ReceivedCoin"));
        for (int i = 0; i < Badges.Length; i++)
            Badges[i] = Text($"BADG{i + 1}");
        for (int slot = 1; slot <= Cards.Length; slot++)
        {
            BattleCard card = Cards[slot - 1];
            card.Id = Text($"Card{slot}");
            (card.Health, card.Power) = (Int($"HealthCard{slot}"), Int($"PowerCard{slot}"));
            (card.Power1, card.Power2) = (Int($"Power1Card{slot}"), Int($"Power2Card{slot}"));
            (card.Used, card.Exposed) = (Bool($"UseCard{slot}"), Bool($"ExposedCard{slot}"));
        }
    }
}
