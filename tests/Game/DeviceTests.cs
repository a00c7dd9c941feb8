using System.Reflection;
using System.Runtime.InteropServices;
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

    /// <summary>Whether their values can be handed over is the same on all systems, and is only seen when somebody calls them.</summary>
    [Fact]
    public void What_only_another_system_has_could_be_called_there()
    {
        foreach (MethodInfo call in typeof(Device).GetMethods(BindingFlags.Static | BindingFlags.NonPublic).Where(one => one.Attributes.HasFlag(MethodAttributes.PinvokeImpl)))
        {
            try
            {
                Marshal.Prelink(call);
            }
            catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException)
            {
            }
        }
    }
}
