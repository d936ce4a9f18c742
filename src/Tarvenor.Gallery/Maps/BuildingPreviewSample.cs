/*
 * Fills the screen with a grid of building previews, one column for each type in s_types and one
 * row for each case in s_rows. Build first loads the texts and asset bundles, then makes a cell
 * for each pair and gives its preview the type and sample data. The grid follows the lengths of
 * the two arrays, so a new type or case needs only a new entry.
 */
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Gallery.Samples;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.Gallery.Maps;

/// <summary>The previews of all alliance buildings side by side: being built, finished, torn down, and not researched yet.</summary>
[SceneBuilder("worldmap.BuildingPreviews")]
sealed class BuildingPreviewSample : ISceneBuilder
{
    static readonly AllianceBuildingType[] s_types =
        [AllianceBuildingType.Citadel, AllianceBuildingType.FoodMill, AllianceBuildingType.ClayPit, AllianceBuildingType.GoldMine];
    /// <summary>
    /// The rate goes with the state: points grow by 1 a second during construction, fall by 1 when
    /// invaded and stand still when active. Active comes twice, the second time as disabled.
    /// </summary>
    static readonly (AllianceBuildingState State, double PointsPerSecond, bool IsDisabled)[] s_rows =
    [
        (AllianceBuildingState.Constructing, 1, false), (AllianceBuildingState.Active, 0, false),
        (AllianceBuildingState.Invaded, -1, false), (AllianceBuildingState.Active, 0, true),
    ];

    public IEnumerable<float> Build(SceneBuild b)
    {
        SceneTexts.Need();
        AssetBundleHelper.LoadAllNow();
        b.Object("Sample").Add<SampleLogin>();
        var canvas = b.ScreenCanvas();
        foreach (var (column, type) in s_types.Index())
            foreach (var (row, (state, pointsPerSecond, isDisabled)) in s_rows.Index())
            {
                var cell = canvas.Box($"{type} {state}");
                // Anchors grow upwards while rows count downwards, hence the 1 minus. With four
                // columns and four rows, column 3 in row 1 spans 0.75 to 1 across and 0.5 to 0.75
                // up. The cast to float matters, as whole numbers would divide to 0.
                cell.Rect!.AnchorMin = new(column / (float)s_types.Length, 1 - (row + 1) / (float)s_rows.Length);
                cell.Rect.AnchorMax = new((column + 1) / (float)s_types.Length, 1 - row / (float)s_rows.Length);
                var preview = cell.BuildingPreview();
                preview.SetBuildingType(type, isDisabled);
                preview.SetData(new()
                {
                    Type = type,
                    State = state,
                    ConstructionPoints = 20_000,
                    ConstructionPointsPerSecond = pointsPerSecond,
                });
            }
        yield return 1;
    }
}
