/*
 * Starts the game's context offline: doubles are bound first, then the clock, definitions and
 * player are set, and last each sample fills its models. The same sample objects serve both steps.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Players;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Gallery.Samples;

/// <summary>All features of the game without a server, filled with the state of a sample player.</summary>
sealed class SampleContext(View rootView) : MainContext(rootView)
{
    const long NOW = 1_767_600_000;

    readonly ISampleData[] _samples = [.. KnownTypes.CreateAll<ISampleData>()];

    protected override void MapBindings()
    {
        // The doubles are registered before the base class maps the game's own services.
        Binder.Substitute<IDynamicMapDataService, FakeDynamicMapDataService>();
        foreach (var sample in _samples) sample.BindDoubles(Binder);
        base.MapBindings();
    }

    protected override void Launch()
    {
        // Comes first, so that the clock agrees with the `NOW` given to the samples.
        Binder.Get<ServerTimeModel>().Init(NOW);
        Binder.Get<StartupDataModel>().Initialize(SampleWorld.Definitions(), "");
        Binder.Get<PlayerModel>().Initialize(
            new() { id = 7, name = "Neferu", avatar = 3, power = 182_400, palaceLevel = 14, vipLevel = 3, vipActiveUntil = NOW + 86_400 }, vipLevelUp: false);
        foreach (var sample in _samples) sample.Fill(Binder, NOW);
    }
}
