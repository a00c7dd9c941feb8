using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>The 100 rewards on the way up through the arenas.</summary>
static class ArenaRewards
{
    public static string? Take(Call call)
    {
        Player player = call.Player;
        if (Tables.ArenaRewards.Rewards.FirstOrDefault(reward => reward.Name == call.Text("RewardName")) is not { } reward)
            return "names no reward";
        if (player.Cup < reward.Cups || player.ArenaRewards.Contains(reward.Name))
            return $"is for {reward.Name}, which is out of reach or taken";

        if (reward.Kind == "superCards"
            && !player.AddSuperCards(Tables.Upgrade.Rarities.First(kind => kind.SuperCards == reward.What), reward.Amount))
        {
            // The client waits for an answer before it says that there is no room.
            call.AnswerStatus("Successfully_ReceivedArenaRewards", "Full");
            return $"is for {reward.Name}, for which there is no room";
        }
        switch (reward.Kind, reward.What)
        {
            case ("resource", "coin"): player.Coin += reward.Amount; break;
            case ("resource", "gem"): player.Gem += reward.Amount; break;
            case ("chest", _): Chests.GiveReward(call, reward.What); break;
        }
        player.ArenaRewards.Add(reward.Name);
        call.AnswerStatus("Successfully_ReceivedArenaRewards", "Successfully");
        return null;
    }
}
