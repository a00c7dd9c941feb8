using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>The 100 rewards on the way up through the arenas.</summary>
static class ArenaRewards
{
    public static string? Take(Call call)
    {
        Player player = call.Player;
        string name = call.Text("RewardName");
        if (Tables.ArenaRewards.Rewards.FirstOrDefault(reward => reward.Name == name) is not { } reward)
            return "names no reward";
        if (player.Cup < reward.Cups || player.ArenaRewards.Contains(name))
        {
            // Who asks for it again has missed the answer.
            call.Tell("UseArenaRewardsData", Records.ArenaRewards(player));
            return $"is for {name}, which is out of reach or taken";
        }

        switch (reward.Kind, reward.What)
        {
            case ("resource", "coin"): player.Coin += reward.Amount; break;
            case ("resource", "gem"): player.Gem += reward.Amount; break;
            case ("chest", _): Chests.GiveReward(call, reward.What); break;
            case ("superCards", _):
                RarityRules kind = Tables.Upgrade.OfSuperCards(reward.What)!;
                if (player.AddSuperCards(kind, reward.Amount))
                    break;
                // The client waits for an answer before it says that there is no room.
                call.AnswerStatus("Successfully_ReceivedArenaRewards", "Full");
                return $"is for {name}, for which there is no room";
        }
        player.ArenaRewards.Add(name);
        call.AnswerStatus("Successfully_ReceivedArenaRewards", "Successfully");
        return null;
    }
}
