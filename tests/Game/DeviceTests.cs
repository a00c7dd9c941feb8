/*
 * Checks that Device.TimeZone turns Windows zone names into IANA names, and leaves a name that is
 * already IANA as it is.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

public class DeviceTests
{
    [Theory]
    [InlineData("Iran Standard Time", "Asia/Tehran")]
    [InlineData("W. Europe Standard Time", "Europe/Berlin")]
    [InlineData("Asia/Tehran", "Asia/Tehran")]
    public void The_server_hears_the_name_of_the_time_zone_that_all_systems_know(string own, string told) =>
        Assert.Equal(told, Device.TimeZone(own));
}
