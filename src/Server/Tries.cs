namespace Fortress.LocalServer;

/// <summary>
/// Guesses and mails, which somebody might go on with without end. Each machine has a few in a quarter of an hour, and all together
/// some more. Where an account's owner has signed in before, nobody else's tries count: they can't keep the owner out.
/// </summary>
static class Tries
{
    const int Most = 5, MostTogether = 25, Minutes = 15;

    /// <summary>Mails and new guests for one machine, whatever its games call themselves: more than any household wants.</summary>
    public const int MostMails = 50, MostGuests = 100;

    /// <param name="what">What is tried, such as the password of a certain player.</param>
    /// <param name="owner">Whose account it is, if there is one.</param>
    public static bool AreOver(Call call, string what, Player? owner)
    {
        long now = call.Now.ToUnixTimeSeconds();
        call.Store.Run($"DELETE FROM tries WHERE at <= {now - Minutes * 60}");
        // Those of a time to come were made while the clock was wrong.
        List<string> devices = call.Store.Read(
            $"SELECT device FROM tries WHERE what = {what} AND at <= {now}", row => row.GetString(0));
        return devices.Count(device => device == call.Client.Device) >= Most
            || devices.Count >= MostTogether && owner?.Devices.Contains(call.Client.Device) != true;
    }

    /// <summary>Counts something that a machine wants; true if that is too much together with all that is still being done for it.</summary>
    public static bool IsTooMuch(Call call, string what, int most)
    {
        string wanted = $"{what} for {call.Client.Machine}";
        long now = call.Now.ToUnixTimeSeconds();
        call.Store.Run($"DELETE FROM tries WHERE at <= {now - Minutes * 60}");
        int before = call.Store.Read($"SELECT count(*) FROM tries WHERE what = {wanted} AND at <= {now}", row => row.GetInt32(0)).Single();
        if (before + call.Server.ClientsOf(call.Client.Machine).Count(client => client.IsBusy) >= most)
            return true;
        Add(call, wanted);
        return false;
    }

    public static void Add(Call call, string what) =>
        call.Store.Run($"INSERT INTO tries VALUES ({what}, {call.Client.Device}, {call.Now.ToUnixTimeSeconds()})");

    /// <summary>Whoever has got it right in the end begins anew.</summary>
    public static void Forget(Call call, string what) =>
        call.Store.Run($"DELETE FROM tries WHERE what = {what} AND device = {call.Client.Device}");
}
