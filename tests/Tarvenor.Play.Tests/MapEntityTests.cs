/*
 * Checks that monsters and their plates on the map agree with the client's monster data as the
 * camera moves and the player leaves and returns. The data model and the viewport say which
 * monsters should be visible, and the rig's active components say which ones are. The same check
 * runs after entering, after a short flight and after a second entry, and in the city no marker or
 * monster may remain active.
 */
using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the objects on the map match the server's.</summary>
public sealed class MapEntityTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Monsters_and_plates_follow_the_camera_and_stay_behind_when_the_player_goes_home()
    {
        var map = new MapPlayer(_play);
        _play.PlayUntilCity();
        _play.Run(2);
        map.Enter();
        AssertEveryMonsterInViewIsDrawnOnce();
        Assert.NotEmpty(Shown<WmCityShield>());

        map.FlyTo(map.Home + new IntVector2(9, 4));
        AssertEveryMonsterInViewIsDrawnOnce();

        _play.Click("City");
        _play.Until(() => _play.Application.InsideCity, "in the city");
        Assert.Empty(Shown<WmMarker>());
        Assert.Empty(Shown<WmMonster>());

        _play.Run(1);
        map.Enter();
        AssertEveryMonsterInViewIsDrawnOnce();
    }

    void AssertEveryMonsterInViewIsDrawnOnce()
    {
        var monsters = new List<MapDataMonster>();
        _play.Get<WmMonsterDataModel>().GetAll(monsters);
        var inView = monsters.Select(m => m.Position).Where(_play.Get<WmViewportModel>().IsPositionEnabled).ToList();
        Assert.NotEmpty(inView);
        // Both lists are sorted and keep duplicates, so a missing monster fails as well as one
        // that is drawn twice on its tile.
        Assert.Equal(inView.Select(t => (t.x, t.y)).Order(), Shown<WmMonsterCollider>().Select(m => (m.GridPos.x, m.GridPos.y)).Order());

        var (view, camera) = (_play.Seen<WmMonsterView>(), UiManager.Instance!.GetSceneCamera()!);
        Assert.All(inView, tile =>
        {
            var plate = view.GetUnitMarker(tile)!;
            var seen = camera.ToViewport(plate.Position);
            // Viewport coordinates run from 0 to 1 and are scaled to pixels: (0.5, 0.5) on a
            // screen of 1920 x 1080 is (960, 540). The plate may stand up to four of its heights
            // above that point, but not beside it.
            var offset = TestRig.PointOf(plate) - new Vector2(seen.X * Screen.Width, seen.Y * Screen.Height);
            Assert.True(plate.IsActiveAndEnabled);
            Assert.InRange(offset.X, -1, 1);
            Assert.InRange(offset.Y, -1, 4 * WmPlate.Height);
        });
    }

    /// <summary>
    /// Inactive components are filtered out, so an object that is merely kept for later use does
    /// not count as shown.
    /// </summary>
    List<T> Shown<T>() where T : Component => [.. _play.Rig.FindAll<T>().Where(part => part.IsActiveAndEnabled)];
}
