/*
 * Shows the player's name and the city's coordinates, written as x : y, and refreshes both on each
 * content update.
 */
using Tarvenor.Model.Cities;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Shows the owner and the coordinates of the city.</summary>
public sealed class UiPalaceInfo : UiServerDrivenView
{
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }

    [Authored] public StatPart m_owner, m_position;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_owner.Show(Data.PlayerDataProvider.GetName());
        m_position.Show($"{UiTextTools.FormatNumberValue(PlayerCityModel.Coordinates.x)} : {UiTextTools.FormatNumberValue(PlayerCityModel.Coordinates.y)}");
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Both flags are needed: the name comes from the player data and the coordinates from the
        // city model, and either can change without the other.
        UpdateEventType(UiLogicEventType.PlayerData | UiLogicEventType.PlayerCity);
    }
}
