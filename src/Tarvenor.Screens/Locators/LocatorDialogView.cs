/*
 * Refreshes the map locator in every frame. ShowPosition picks the tile to show and checks whether
 * a march could reach it; ShowWayHome measures the way to the player's city and turns the compass,
 * but only when there is a scene camera. Both write straight into widgets that LocatorScene
 * creates and assigns.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Cameras;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Ui.Screens.Locators;

/// <summary>Tells where on the world map the player is looking, and in which direction and how far away his city lies.</summary>
public sealed partial class LocatorDialogView : UiView
{
    /// <summary>Closer to the city than this, the compass shows a house instead of its needle.</summary>
    const float SHOW_COMPASS_RADIUS = 2.5f;

    [Authored] public SceneObject m_outOfReach;
    [Authored] public UiWorldMapLocator m_locatorXComponent, m_locatorYComponent, m_distanceText;
    [Authored] public Transform m_compassNeedleRotationTarget;
    [Authored] public UiLocatorAnimator m_locatorAnimator;

    [Inject] public WmViewModel WorldmapViewModel { get; set; }

    protected override void OnFrame()
    {
        ShowPosition();
        if (UiManager.GetSceneCamera() is { } camera) ShowWayHome(camera.Transform);
    }

    void ShowPosition()
    {
        // With nothing or a march selected, the tile at the look-at point is shown. Any other
        // selection shows its own position, even when the map is moved away from it.
        var shown = SelectionModel.SelectedWmEntityType is WmEntityType.None or WmEntityType.March
            ? WmCameraUtils.GetTileAt(new(WorldmapViewModel.CurrentLookAtX, WorldmapViewModel.CurrentLookAtZ), WorldLayout.Side)
            : SelectionModel.SelectedMapPosition;
        m_locatorXComponent.SetValue(shown.x);
        m_locatorYComponent.SetValue(shown.y);
        m_outOfReach.SetActive(!Data.WmMarchDataProvider.IsValidMarchDistance(shown));
    }

    void ShowWayHome(Transform camera)
    {
        var height = WorldmapViewModel.PlayerCityRenderHeightEvaluated ? WorldmapViewModel.PlayerCityRenderHeight : 0;
        // The view ray is followed to the height of the city, so both ends of the way are taken at
        // one height.
        WmCameraUtils.MeetHeight(new(camera.Position, camera.Forward), height, out _, out var lookAt);
        var way = WmCameraUtils.GetTileCenter(Data.CityDataProvider.PlayerCityPosition, height) - lookAt;
        // Adding a half before the cast rounds to the nearest number: 2.4 gives 2, 2.6 gives 3.
        m_distanceText.SetValue((int)(way.Length() + 0.5f));

        if (way.Length() < SHOW_COMPASS_RADIUS) m_locatorAnimator.FadeOut();
        else m_locatorAnimator.FadeIn();
        // The camera's own turn goes into the angle, so the needle stays right when the view is
        // rotated: a camera at 30 and a way at 90 give -60.
        m_compassNeedleRotationTarget.LocalAngles = new(0, 0, camera.LocalAngles.Y - LineUtils.AngleToY360(new(way.X, way.Z)));
    }
}
