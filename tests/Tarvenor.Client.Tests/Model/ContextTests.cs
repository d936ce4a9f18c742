/*
 * Builds the game's main context and reflects over its services to check the wiring: injected
 * types need a binding, and no response type may be claimed by two services.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Services;

namespace Tarvenor.Client.Tests.Model;

public class ContextTests
{
    /// <summary>The bindings for switching scenes depend on the machine's memory, so only one of the two variants is bound.</summary>
    [Fact]
    public void Whatever_the_client_injects_is_bound() => Assert.Empty(Missing(threshold: 0).Intersect(Missing(long.MaxValue)));

    /// <summary>
    /// The threshold is static, so it is set before the context is constructed and started. The
    /// test above fails for a type that both runs report, the one with 0 and the one with
    /// long.MaxValue; a type missing in a single run is tolerated.
    /// </summary>
    static List<string> Missing(long threshold)
    {
        using var rig = new TestRig().With(GameAssemblies.All);
        ApplicationInfo.AdditiveSceneLoadingThreshold = threshold;
        MainThreadQueue.Initialize();
        var context = new MainContext(new SceneObject("main").Add<MainView>());
        context.Start();
        return [.. GameAssemblies.All.SelectMany(context.Missing)];
    }

    [Fact]
    public void Each_message_has_one_service()
    {
        var services = typeof(TvService).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TvService)) && !type.IsAbstract);
        var types = services.SelectMany(type => ((TvService)Activator.CreateInstance(type)!).AssociatedResponses ?? []);
        Assert.Empty(types.GroupBy(type => type).Where(group => group.Count() > 1).Select(group => group.Key));
    }
}
