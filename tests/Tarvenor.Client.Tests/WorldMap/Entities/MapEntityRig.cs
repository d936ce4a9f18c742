using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Injection;
using Tarvenor.Proto;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Client.Tests.WorldMap.Entities;

/// <summary>The real map scene on open ground, with an offline server that reports exactly the objects that a test has placed.</summary>
sealed class MapEntityRig : IDisposable
{
    /// <summary>The sample player's city.</summary>
    public static readonly IntVector2 Home = new(320, 312), Near = new(323, 312);

    /// <param name="scene">A sample scene whose objects are kept. By default, the map is empty.</param>
    public MapEntityRig(string? scene = null)
    {
        AssetBundleHelper.LoadAllNow();
        Rig.Load(scene ?? "worldmap.Things");
        Rig.Find<View>("Sample").Enabled = false;       // stops the server's clock, which would interpret long frames as a time difference
        Rig.Step(60);
        if (scene == null) Report();
    }

    public TestRig Rig { get; } = new TestRig().With(GameAssemblies.All);
    public long Now => Get<ServerTimeModel>().CurrentTime;

    public void Dispose() => Rig.Dispose();

    public T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
    public List<T> Shown<T>() where T : Component => [.. Rig.FindAll<T>().Where(c => c.IsActiveAndEnabled)];

    /// <summary>Returns the labels and flags as "caption level", without those of the player's city and the throne.</summary>
    public string[] Plates() =>
        [.. Shown<WmPlate>().Where(p => p.Caption is not ("Neferu" or "Throne of the delta")).Select(p => $"{p.Caption} {p.Level}".Trim()).Order()];

    /// <summary>Returns the names of the pooled meshes on a tile, without the patch of ground and the terrain.</summary>
    public string[] MeshesAt(IntVector2 tile) =>
    [
        .. Shown<MeshRenderer>().Where(r => r.Transform.Position == new Vector3(tile.x - 0.5f, 1, tile.y - 0.5f))
            .Select(r => r.Get<MeshFilter>()!.SharedMesh!.Name).Order(),
    ];

    /// <summary>Makes the server report only this object, on the tile <see cref="Near"/>, and the player's city.</summary>
    public void Report(WireMessage? thing = null, int frames = 6)
    {
        var content = new FakeMapContent(thingsPerKind: 0);
        if (thing != null) content.Add(1, new WmRect(Near.x, Near.y, 1, 1), thing);
        ((FakeDynamicMapDataService)Get<IDynamicMapDataService>()).Content = content;
        Get<WmForceViewportUpdateSignal>().Dispatch();
        Rig.Step(frames);
    }

    public void LookAt(IntVector2 tile)
    {
        Assert.Single(Shown<WmCameraController>()).CenterCameraAt(tile.x, tile.y, WmGridPointType.LowerLeft);
        Rig.Step(40);
    }

    public static Shr.Coordinates At(IntVector2 tile) => new() { x = tile.x, y = tile.y };
}
