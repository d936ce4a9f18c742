/*
 * Checks lake surfaces and indicator arrows in the scene of a map rig, by the renderers and
 * transforms found there. The lake test changes the grid data of a sector while the view is
 * elsewhere and then returns, so that the tile is drawn from the new data. The arrow test sets up
 * a UI manager with the scene camera before it creates the arrows.
 */
using Tarvenor.Client.Tests.WorldMap.Entities;
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.Client.Tests.WorldMap.Views;

/// <summary>Tests features of the map that the current world does not use.</summary>
public sealed class MapSceneTests : IDisposable
{
    readonly MapEntityRig _map = new();

    public void Dispose() => _map.Dispose();

    [Theory]
    [InlineData(WmLakeType.Lava, WmTileType.Ground)]
    [InlineData(WmLakeType.Water, WmTileType.Ground)]
    [InlineData(WmLakeType.Water, WmTileType.Edge)]
    [InlineData(WmLakeType.Space, WmTileType.Corner)]
    public void A_lake_tile_gets_a_surface_of_its_kind(WmLakeType lake, WmTileType type)
    {
        var tile = MapEntityRig.Home + new IntVector2(0, 2);
        var grid = _map.Get<WmSectorManagerModel>().GetSector(tile.x, tile.y)!.GridData!;
        var surface = Assert.Single(_map.Shown<WmGfxManager>()).GetWmGfxTiles().GetLakeMaterial(lake);
        // The tile has to leave the view before its data changes, so that it is drawn anew on the
        // return.
        _map.LookAt(tile + new IntVector2(40, 0));

        // The grid counts from its sector's corner, so the remainder turns the map position into
        // one within the sector.
        grid.SetTileType(tile.x % grid.Width, tile.y % grid.Height, type);
        grid.SetLakeType(tile.x % grid.Width, tile.y % grid.Height, lake);
        _map.LookAt(tile);

        // The material identifies the lake's renderer, and exactly one may have it. The map's y is
        // the scene's Z.
        var drawn = Assert.Single(_map.Shown<MeshRenderer>(), renderer => renderer.SharedMaterial == surface);
        Assert.Equal(new Vector2(tile.x, tile.y), new Vector2(drawn.Transform.Position.X, drawn.Transform.Position.Z));
        Assert.NotEmpty(drawn.Get<MeshFilter>()!.SharedMesh!.Vertices.ToArray());
    }

    [Fact]
    public void The_arrow_is_twice_as_large_and_high_at_twice_the_distance()
    {
        var camera = Assert.Single(_map.Shown<WmView>()).m_camera;
        new SceneObject("UI manager").Add<UiManager>().SetSceneCamera(camera, null!);
        var eye = camera.Transform.Position;
        // Both points are level with the camera, at distances of 5 and 10, so heights above the
        // eye can be compared directly.
        var near = ArrowAt(eye + new Vector3(0, 0, 5));
        var far = ArrowAt(eye + new Vector3(0, 0, 10));

        _map.Rig.Step(10);

        Assert.True(near.Position.Y > eye.Y);
        Assert.Equal(2 * near.LocalScale.X, far.LocalScale.X, 0.001);
        Assert.Equal(2 * (near.Position.Y - eye.Y), far.Position.Y - eye.Y, 0.001);

        static Transform ArrowAt(Vector3 point) => new SceneObject("Arrow").Add<WmIndicatorArrow>(arrow => arrow.SetAtGridPoint(point)).Transform;
    }
}
