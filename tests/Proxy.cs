using System.Net;
using System.Runtime.CompilerServices;

namespace Fortress.Tests;

/// <summary>All tests run behind a proxy that leads nowhere, as on machines whose way into the world is one of their company.</summary>
static class Proxy
{
    [ModuleInitializer]
    internal static void StandInTheWay() => HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9");
}
