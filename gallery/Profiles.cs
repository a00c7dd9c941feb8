/*
 * Shows the profile page with one of two fixed records, the player's own or a stranger's. Build
 * gives Open a function, so each reopening parses the record again and makes a fresh page. The
 * page is filled through Starting, once it has started.
 */
namespace Fortress.Gallery;

/// <summary>What a player has achieved.</summary>
/// <param name="other">1 is somebody from the leaderboard.</param>
public sealed class Profile(int other = 0) : Sample
{
    protected override void Build() => Open(() =>
    {
        var page = new ProfilePage(Server.OwnProfile);
        // Any number but 0 picks the stranger.
        var player = KeyedRecord.Read<Profile_LB_User_Data_Class>(other == 0 ? Own : Other);
        // The own avatar is passed on as it is; the stranger's goes through PictureOf.Kin together
        // with the name.
        page.Add(new Starting(() => page.Fill(player, other == 0 ? player.Avatar : PictureOf.Kin(player.Avatar, player.userName))));
        return page;
    });

    /// <summary>
    /// The wins add up: 205 and 113 make 318. Keep that when changing them.
    /// </summary>
    const string Own = """
        {"userName": "شیر البرز", "QuintarTicket": true, "level": 14, "cup": 540, "Avatar": "Avatar2", "Flag": "KingPalace_Flag",
        "FlagStiker": "AssassinationToTheKingsLife_FlagSticker", "Badg1": "AllWinnedGames_Badg3", "Badg2": "AllSuccessfulDefense_Badg4", "Badg3": "BattleWonWithDRCard_Badg2",
        "all_Won_count": 318, "Cards_Found": 64, "maxCupDoc": 584, "BD_Won_count": 205, "BD_3Score_Won": 88, "BD_total_Score": 476, "BD_total_Killed": 1042,
        "FD_Won_count": 113, "FD_3Score_Won": 41, "FD_total_Score": 259, "FD_total_Killed": 687}
        """;

    /// <summary>
    /// Tries the page with a long name and large numbers, and leaves out QuintarTicket and Badg3 to
    /// show a record with gaps. Here too 8205 and 4113 make 12318.
    /// </summary>
    const string Other = """
        {"userName": "TheLastKnightOfPersepolis", "level": 57, "cup": 4916, "Avatar": "Avatar3", "Flag": "MissileLaunch_Flag",
        "FlagStiker": "GrunvelMissile_FlagSticker", "Badg1": "AllCardsEarned_Badg5", "Badg2": "BattleWonWithZUSCard_Badg4",
        "all_Won_count": 12318, "Cards_Found": 108, "maxCupDoc": 5000, "BD_Won_count": 8205, "BD_3Score_Won": 4088, "BD_total_Score": 20476, "BD_total_Killed": 41042,
        "FD_Won_count": 4113, "FD_3Score_Won": 1941, "FD_total_Score": 10259, "FD_total_Killed": 20687}
        """;
}
