using Tarvenor.CityScene.Buildings;
using Tarvenor.CityScene.Environment;

namespace Tarvenor.CityScene.Templates;

/// The people who work on buildings, and the goods that lie beside them.
static class BuildingLife
{
    const float GROUND = 0.5f, STOCK_HEIGHT = 2.3f;

    static readonly Vector3 s_leftBin = new(-5, GROUND, 7.4f), s_rightBin = new(5, GROUND, 7.4f);

    static readonly (string Building, int Look, Vector3 From, Vector3 To)[] s_workers =
    [
        (nameof(UiBuildingType.Farm), 1, new(-7.4f, GROUND, 6.6f), new(3.2f, GROUND, 6.6f)),
        (nameof(UiBuildingType.Farm), 3, new(2.4f, GROUND, 4.6f), new(-7.4f, GROUND, 4.6f)),
        (nameof(UiBuildingType.Farm), 4, new(-7.4f, GROUND, -1.4f), new(-2, GROUND, -1.4f)),
        (nameof(UiBuildingType.BrickMaker), 2, new(-3.2f, GROUND, 3.2f), new(3.4f, GROUND, 3.8f)),
        (nameof(UiBuildingType.BrickMaker), 4, new(7.6f, GROUND, 4.2f), new(1.8f, GROUND, 7.8f)),
    ];

    static readonly (string Building, UiResourceType Resource, string Goods, Vector3 Place)[] s_stocks =
    [
        (nameof(UiBuildingType.Storehouse), UiResourceType.Food, "grain", s_leftBin),
        (nameof(UiBuildingType.Storehouse), UiResourceType.Brick, "bricks", s_rightBin),
        (nameof(UiBuildingType.Treasury), UiResourceType.Gold, "coins", new(0, GROUND, 8)),
    ];

    /// <param name="parent">Is there only while the building produces.</param>
    public static void AddWorkers(this TemplateBuild b, string building, SceneObject parent)
    {
        foreach (var (name, look, from, to) in s_workers)
            if (building.StartsWith(name, StringComparison.Ordinal))
                b.Model("Worker", $"city/citizen{look}", parent).Add<Worker>(w => (w.m_from, w.m_to, w.m_offset) = (from, to, look * 3));
    }

    public static void AddStocks(this TemplateBuild b, string name, SceneObject building)
    {
        foreach (var (keeper, resource, goods, place) in s_stocks)
        {
            if (!name.StartsWith(keeper, StringComparison.Ordinal)) continue;
            var stock = b.Object("Stock", building);
            stock.Transform.LocalPosition = place;
            if (resource != UiResourceType.Gold) b.Model("Bin", "city/bin", stock);
            b.Model("Goods", $"city/{goods}", stock).Add<BuildingFeedbackFillstate>(f => (f.m_resource, f.m_height) = (resource, STOCK_HEIGHT));
        }
    }
}
