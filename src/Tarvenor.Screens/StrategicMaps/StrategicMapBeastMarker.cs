using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>The face of a beast in a frame whose colour tells its rarity.</summary>
public sealed class StrategicMapBeastMarker : Component
{
    [Authored] public UiIcon m_icon;
    [Authored] public UiQualityColor m_qualityColor;

    public void Show(string beastId, int rarity)
    {
        m_icon.SetGuardian(beastId);
        m_qualityColor.SetQuality(rarity, forceUpdate: true);
    }
}
