/*
 * Shows the stamina from the city's resources as a bar with a caption, and the time until it is
 * full. It refreshes each second as well as on resource changes, so that the time counts down
 * between them.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>The player's own stamina, and how long it takes to be full again.</summary>
public sealed class UiPlayerProfileStaminaDisplay : UiServerDrivenView
{
    [Authored] public BarPart m_staminaProgressBar;
    [Authored] public StatPart m_staminaRemainingRefillTime;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var resources = Data.CityResourcesDataProvider;
        double most = resources.GetMaximum(UiResourceType.Stamina), now = resources.GetValue(UiResourceType.Stamina);
        m_staminaProgressBar.Value = Share.Of(now, most);
        // The current value is cut off and the maximum is rounded: 99.9 of 100 reads as 99, so the
        // caption does not claim to be full too early.
        m_staminaProgressBar.Caption!.Value = $"{UiTextTools.FormatResourceValue((long)now)} / {UiTextTools.FormatResourceValue((long)Math.Round(most))}";
        double perSecond = resources.GetOutputPerSecond(UiResourceType.Stamina);
        // With 40 of 100 and 0.5 per second, the time is (100 - 40) / 0.5 = 120 seconds. When the
        // stamina is full or does not grow, there is no time to show, and the division by zero is
        // avoided.
        m_staminaRemainingRefillTime.SceneObject.SetActive(most > now && perSecond > 0);
        if (most > now && perSecond > 0)
            m_staminaRemainingRefillTime.Show(UiTextTools.FormatRemainingTime((long)Math.Round((most - now) / perSecond), twoParts: true));
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources);
    }
}
