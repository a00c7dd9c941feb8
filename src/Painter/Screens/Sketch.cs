namespace Fortress.Painter.Screens;

/// <summary>How a whole screen should look, with sample names and amounts: what the game is measured by.</summary>
public sealed record Sketch(string Name, int Width, int Height, Action<SKCanvas> Draw)
{
    /// <summary>Every sketch, in the order in which a player meets the screens.</summary>
    public static readonly Sketch[] All =
    [
        Screen("welcome", WelcomeScreen.Draw),
        Screen("home", HomeScreen.Draw),
        Screen("home-chests", HomeChestsScreen.Draw),
        Screen("chest-locked", ChestPageScreen.Locked),
        Screen("chest-opening", ChestPageScreen.Opening),
        Screen("chest-open-now", ChestPageScreen.OpenNow),
        Screen("claim-coins", ClaimScreen.Coins),
        Screen("claim-super-cards", ClaimScreen.SuperCards),
        Screen("claim-refused", ClaimScreen.Refused),
        Screen("menu", SettingsScreen.Menu),
        Screen("settings", SettingsScreen.Linked),
        Screen("settings-guest", SettingsScreen.Guest),
        Screen("name-change", SettingsScreen.Name),
        Screen("name-confirm", SettingsScreen.ConfirmName),
        Screen("avatar", SettingsScreen.Avatar),
        Screen("tutorial-king", TutorialScreen.King),
        Screen("tutorial-general", TutorialScreen.General),
        Screen("tutorial-battle", TutorialScreen.Battle),
        Screen("welcome-ways", AccountScreens.Welcome),
        Screen("account", AccountScreens.Account),
        Screen("sign-in-email", AccountScreens.SignInEmail),
        Screen("sign-in-password", AccountScreens.SignInPassword),
        Screen("sign-up-email", AccountScreens.SignUpEmail),
        Screen("sign-up-password", AccountScreens.SignUpPassword),
        Screen("sign-up-code", AccountScreens.SignUpCode),
        Screen("code-waiting", AccountScreens.CodeWaiting),
        Screen("code-expired", AccountScreens.CodeExpired),
        Screen("account-refusal", AccountScreens.Refusal),
        Screen("cards", CardsScreen.Draw),
        Screen("card-info", CardInfoScreen.Draw),
        Screen("level-up", LevelUpScreen.Draw),
        Screen("versus", VersusScreen.Draw),
        Screen("battle", BattleScreen.Draw),
        Screen("win", WinScreen.Draw),
        Screen("lost", LostScreen.Draw),
        Screen("chest-open", ChestOpenScreen.Draw),
        Screen("chest-rewards", ChestRewardsScreen.Draw),
        Screen("shop", ShopScreen.Draw),
        Screen("season", SeasonScreen.Draw),
        Screen("arena-track", ArenaTrackScreen.Draw),
        Screen("leaderboard", LeaderboardScreen.Draw),
        Screen("profile", ProfileScreen.Draw),
        Screen("reports", ReportsScreen.Draw),
        Screen("customise", CustomiseScreen.Draw),
        Screen("card-popup", CardPopUpScreen.Draw),
        Screen("card-popup-locked", CardPopUpScreen.DrawLocked),
        Screen("deck-edit", DeckEditScreen.DrawAttack),
        Screen("deck-edit-defence", DeckEditScreen.DrawDefence),
        Screen("deck-edit-empty", DeckEditScreen.DrawEmpty),
        Screen("card-info-locked", CardStateScreen.DrawLocked),
        Screen("card-info-max", CardStateScreen.DrawHighest),
        Screen("not-enough-coins", NotEnoughScreen.DrawCoins),
        Screen("not-enough-copies", NotEnoughScreen.DrawCopies),
        Screen("not-enough-both", NotEnoughScreen.DrawBoth),
        Screen("not-enough-gems", NotEnoughScreen.DrawGems),
        Screen("super-card", SuperCardScreen.DrawUse),
        Screen("super-card-list", SuperCardScreen.DrawList),
        Screen("super-card-confirm", SuperCardScreen.DrawConfirm),
        Screen("super-card-add", SuperCardScreen.DrawAdd),
        Screen("player-level", PlayerLevelScreen.Draw),
        Screen("collection-super", CollectionScreen.DrawSuperCards),
        Screen("collection-flags", CollectionScreen.DrawFlags),
        Screen("collection-badges", CollectionScreen.DrawBadges),
        Screen("sheet", Sheet.Draw),
        new("arenas", 1500, 1250, Arenas.Draw),
    ];

    /// <summary>Writes the sketch into artifacts.</summary>
    public void Save()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Height));
        Draw(surface.Canvas);
        Save(surface, Name);
    }

    /// <summary>Writes a finished surface into artifacts.</summary>
    public static void Save(SKSurface surface, string name)
    {
        string path = Folder.Artifacts($"{name}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream file = File.Create(path);
        png.SaveTo(file);
        Console.WriteLine(Path.GetFullPath(path));
    }

    static Sketch Screen(string name, Action<SKCanvas> draw) => new(name, 1080, 1920, draw);
}
