using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Outlines a sector and names its kind of land and its level.</summary>
public sealed class StrategicMapSectorMarker : Component
{
    [Authored] public Text m_sectorName, m_sectorLevel;

    public void Init(Resp.MapSectorData sector)
    {
        m_sectorName.Value = UiTextTools.Localize($"enums.TerrainType.{sector.terrainType}");
        m_sectorLevel.Value = StringFormat.Format("{0}", sector.level);
    }
}
