/*
 * Writes the localized name of a throne location into its marker's caption, using locationId
 * itself as the wording key.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Marks a place that alliances fight for.</summary>
public sealed class StrategicMapThroneWarsLocationMarker : StrategicMapPositionMarker
{
    [Authored] public Text m_locationName;

    public void Show(Resp.ThroneWarsLocationData location) => m_locationName.Value = UiTextTools.Localize(location.locationId);
}
