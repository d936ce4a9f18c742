/*
 * Turns one authored choice of city fact into the text of a widget. Enabling the widget picks the
 * events it listens to, and each update then reads the city data provider again and replaces the
 * whole text. An Invalid choice listens to no event and hides the object instead.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one fact about the city that is selected on the world map. It refreshes at once, never at the end of the frame.</summary>
public sealed class UiWorldMapCityValue : UiTextValue
{
    public enum DataType { Invalid = -1, CityLevel, CityType, CityAllianceName, CityOwner }

    [Authored] public DataType m_dataType;

    static ICityDataProvider Cities => Data.CityDataProvider;

    /// <summary>
    /// The caller's argument is dropped, so even NotifyDirty(true) reaches the base class as false.
    /// </summary>
    public override void NotifyDirty(bool delayedUpdate = true) => base.NotifyDirty(delayedUpdate: false);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        SetText(m_dataType switch
        {
            DataType.CityLevel => UiTextTools.FormatResourceValue(Cities.GetLevel()),
            DataType.CityType => Cities.IsPlayerCity ? "Your city" : $"Town of {(Cities.IsAlly() ? "Ally" : "Hostile")}",
            DataType.CityAllianceName => ForeignText.Clean(Cities.GetAllianceName()),
            DataType.CityOwner => ForeignText.Clean(Cities.GetOccupantName()),
            _ => "",
        });
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateEventType(m_dataType == DataType.Invalid ? UiLogicEventType.None : UiLogicEventType.CityInformationData);
        if (m_dataType == DataType.Invalid) SceneObject.SetActive(false);
    }
}
