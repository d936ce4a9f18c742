using Tarvenor.Ui.Data.Definitions;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Lists the sectors of the world. A sector's x is its column and its y its row, counted from the south-west.</summary>
static class StrategicMapSectors
{
    public static IEnumerable<Resp.MapSectorData> All(IStartupDataProvider data)
    {
        for (var y = 0; y < data.GetVerticalSectorCount(); y++)
            for (var x = 0; x < data.GetHorizontalSectorCount(); x++)
                if (data.GetMapSectorData(x, y) is { } sector) yield return sector;
    }
}
