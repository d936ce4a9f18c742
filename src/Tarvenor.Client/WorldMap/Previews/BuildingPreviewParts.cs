using Tarvenor.CityScene.Pictures;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Loops;

namespace Tarvenor.WorldMap.Previews;

/// <summary>Adds previews of alliance buildings to screens.</summary>
public static class BuildingPreviewParts
{
    /// <summary>Of each pixel: a still picture is taken only once.</summary>
    const int SAMPLES = 4;
    /// <summary>The width over the height of a picture that a building fills.</summary>
    const float BUILDING_ASPECT = 0.9f;

    static readonly Color s_alarm = Color.Hex("#FF8A7A");

    /// <summary>Fills the box.</summary>
    public static UiAllianceBuildingPreview BuildingPreview(this SceneObject box, bool showTerrain = true)
    {
        var picture = box.Add<RawImage>();
        var alarm = box.Add<UiColorAnim>(a => (a.m_color1, a.m_color2, a.m_targets) = (Color.White, s_alarm, [picture]));
        alarm.Enabled = false;
        return box.Add<UiAllianceBuildingPreview>(p =>
        {
            p.m_image = picture;
            p.m_displayMaterial = Graphic.DefaultMaterial;
            p.m_displayMaterialGrey = Art.Grey;
            p.m_renderTextureController = box.Add<SceneRenderTextureControllerDynamic>(t =>
                (t.m_uiTargetTexture, t.m_uiTargetImage, t.m_antialiasing) = (picture, box.Rect, SAMPLES));
            p.m_underAttackColorAnim = alarm;
            p.m_showTerrain = showTerrain;
            // Shrinks the building in boxes that are narrower than it.
            (p.m_buildingAreaTransform, p.m_buildingAspect) = (box.Rect, BUILDING_ASPECT);
        });
    }
}
