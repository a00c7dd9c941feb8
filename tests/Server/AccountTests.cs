using Fortress.LocalServer;

namespace Fortress.Tests.LocalServer;

public sealed class AccountTests
{
    const string Email = "omid@example.com", Password = "secret1";

    [Fact]
    public async Task A_guest_registers_and_comes_back_on_another_machine_by_password_or_code()
    {
        await using var run = await ServerRun.Start();
        await using Caller guest = await run.Connect();
        await guest.StartAsGuest();
        await Register(run, guest);

        await using Caller second = await run.Connect();
        await second.Ask("Login_EmailPass", ("email", Email), ("pass", "secret2"));
        Assert.Equal("EmailPass_NotValid", (await second.Hear("EmailPassLogin_Error")).GetString());
        await second.Ask("Login_EmailPass", ("email", Email), ("pass", Password));
        Assert.Equal(guest.QuintarID, (await second.TakeIds("LoginWithEmailPass")).Text("QuintarID"));
        Assert.Equal(Email, (await second.Hear("userdata")).Text("email"));

        await using Caller third = await run.Connect();
        await third.Ask("LoginEmail", ("email", Email));
        await third.Hear("Confirm_the_verifycode");
        await third.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", run.Codes.Last()));
        Assert.Equal(guest.QuintarID, (await third.TakeIds("Login")).Text("QuintarID"));

        foreach (string file in Directory.GetFiles(run.Folder.FullName))
        {
            using var stored = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            string content = new StreamReader(stored, System.Text.Encoding.Latin1).ReadToEnd();
            Assert.DoesNotContain(Password, content);
            Assert.DoesNotContain(guest.SessionID, content);
        }
    }

    [Fact]
    public async Task Codes_expire_and_can_be_tried_a_few_times_only()
    {
        await using var run = await ServerRun.Start();
        await using Caller game = await run.Connect();
        await game.StartAsGuest();
        await Register(run, game);

        await game.Ask("LoginEmail", ("email", Email));
        await game.Hear("Confirm_the_verifycode");
        run.Clock.Pass(minutes: 15);
        await game.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", run.Codes.Last()));
        Assert.Equal("ErrorTimeExpired_VerifyCodeTime", (await game.Hear("Error_VerifyCode")).GetString());

        await game.Ask("ResendVerifyCode", ("email", Email), ("ActionType", "LoginAtionType"));
        Assert.Equal("2025-06-01T10:30:00.000Z", (await game.Hear("ResendSuccessFull_VerifyCode")).Text("LoginTime"));
        string code = run.Codes.Last(), wrong = code == "000000" ? "000001" : "000000";
        for (int tries = 0; tries < 5; tries++)
            await game.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", wrong));
        await game.Hear("OverTryningError_SigninAndLogin");
        await game.Ask("LoginEmail_Completion", ("email", Email), ("VerifyCode", code));
        await game.Until(() => run.Log.Count(line => line.Contains("wrong code")) == 5, "a refusal of the right code");
        Assert.DoesNotContain("Login", game.Heard);
    }

    [Theory]
    [InlineData(4, 0, false)]
    [InlineData(5, 14, true)]
    [InlineData(5, 15, false)]
    [InlineData(5, -1, false)] // the clock was set back
    public void Five_attempts_are_enough_for_a_quarter_of_an_hour(int count, int minutesLater, bool tooMany)
    {
        var attempts = new Attempts();
        DateTimeOffset now = DateTimeOffset.UtcNow;
        for (int i = 0; i < count; i++)
            attempts.Add(now);
        Assert.Equal(tooMany, attempts.TooMany(now.AddMinutes(minutesLater)));
    }

    static async Task Register(ServerRun run, Caller guest)
    {
        await guest.Ask("CheckEmailInDB", ("email", Email));
        Assert.Equal("Email_NotFound", (await guest.Hear("ResultCheckEmail")).GetString());
        await guest.Ask("SigninEmail", ("email", Email), ("pass", Password));
        Assert.Equal("Successfully", (await guest.Hear("Confirm_the_verifycode")).Text("Status"));
        await guest.Ask("SigninEmail_Completion", ("VerifyCode", run.Codes.Last()));
        Assert.Equal("SigninEmail_SuccessFull", (await guest.Hear("SigninEmail_Result")).GetString());
    }
}
