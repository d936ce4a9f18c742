/*
 * Checks that the number in a host's first label becomes the world and is replaced by 0 for the
 * master, so eu12 gives eu0 and 12. Localhost keeps its port, uses http and is world 1, while a
 * host without a number gives an empty address and -1.
 */
using Tarvenor.Frame.Master;

namespace Tarvenor.Client.Tests.Frame;

public sealed class MasterHostsTests
{
    [Theory]
    [InlineData("eu7.example.test", "https://eu0.example.test", 7)]
    [InlineData("eu12.example.test", "https://eu0.example.test", 12)]
    [InlineData("localhost:8080", "http://localhost:8080", 1)]
    [InlineData("", "", -1)]
    [InlineData("example.test", "", -1)]
    [InlineData("x", "", -1)]
    public void Master_and_world_follow_from_the_host(string host, string master, int world) =>
        Assert.Equal((master, world), (MasterHosts.GetMasterServerFromHostName(host), MasterHosts.GetWorldIdFromHostName(host)));
}
