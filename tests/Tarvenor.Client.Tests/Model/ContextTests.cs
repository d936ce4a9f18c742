using Tarvenor.Frame;

namespace Tarvenor.Client.Tests.Model;

public class ContextTests
{
    [Fact]
    public void Whatever_the_client_injects_is_bound()
    {
        using var rig = new FeatureRig();
        Assert.Empty(rig.Context.Missing(typeof(MainContext).Assembly));
    }
}
