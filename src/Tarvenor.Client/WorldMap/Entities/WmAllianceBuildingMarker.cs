/*
 * Shows the first configured entry that fits the building's state and the kind of visitor, and
 * closes the panel if there is none. `SetData` and `Reset` change the data and then run
 * `UpdateState`, which does all the rest. While the shown entry has a timer, `UpdateState` also
 * asks for an update each second, which leads back to it through `UpdateContent`.
 */
using Tarvenor.Core.Behaviours;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The panel under an alliance building's plate: its state as the player sees it, with the progress and the time that is left.</summary>
public sealed class WmAllianceBuildingMarker : UiServerDrivenView
{
    [Authored] public Image m_icon, m_progressFill;
    [Authored] public Text m_remainingTime;
    [Authored] public SimpleOpenCloseAnimation m_animation;
    /// <summary>The first entry that matches is shown. A state without an entry has no panel.</summary>
    [Authored] public StateVisualizationSettings[] m_visualizations = [];

    AllianceBuildingStateInfo? m_data;
    IAllianceBuildingsDataProvider m_provider;
    bool m_isAlly, m_enabled;

    public enum VisitorType { AllianceMember = 0, Invader = 1, Other = 2 }

    /// <param name="m_visitorType">Null for every visitor.</param>
    public readonly record struct StateVisualizationSettings(
        WmAllianceBuildingState m_state, VisitorType? m_visitorType, Sprite? m_image, Color m_fillColor, bool m_showTimer = true);

    public void SetData(IAllianceBuildingsDataProvider provider, bool isAlly, AllianceBuildingStateInfo info)
    {
        m_provider = provider;
        m_isAlly = isAlly;
        m_data = info;
        UpdateState();
    }

    /// <summary>Closes without the animation, for a plate that goes on to show something else.</summary>
    public void Reset()
    {
        // Without data no entry is found, so `UpdateState` stops the updates and begins the
        // closing animation, which is then cut short.
        m_data = null;
        UpdateState();
        if (SceneObject.ActiveSelf) m_animation.HideInstantly();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (updateType == UiLogicEventType.OneSecondUpdate) UpdateState();
    }

    void UpdateState()
    {
        var found = m_data == null ? null : GetStateVisualization(WmAllianceBuildingStateCalculator.GetState(m_data), GetVisitorType(m_data));
        SetEnabled(found != null);
        // An entry without a timer gets no updates, so its panel stays as it is until `SetData` or
        // `Reset` is called.
        UpdateEventType(found is { m_showTimer: true } ? UiLogicEventType.OneSecondUpdate : UiLogicEventType.None);
        // The old icon and time are left in place, so the panel does not change its content while
        // it closes.
        if (found is not { } shown) return;

        m_icon.Sprite = shown.m_image;
        m_remainingTime.Transform.Parent!.SceneObject.SetActive(shown.m_showTimer);
        if (!shown.m_showTimer) return;
        m_remainingTime.Value = UiTextTools.FormatRemainingTime(WmAllianceBuildingStateCalculator.GetTimeRemaining(m_provider, m_data!), twoParts: true);
        m_progressFill.FillAmount = WmAllianceBuildingStateCalculator.GetProgressPercentage(m_provider, m_data!);
        m_progressFill.Color = shown.m_fillColor;
    }

    void SetEnabled(bool enabled)
    {
        // `UpdateState` comes here every second while a timer runs; without this check the opening
        // animation would be started each time.
        if (enabled == m_enabled) return;
        m_enabled = enabled;
        if (enabled)
        {
            SceneObject.SetActive(true);
            m_animation.Show(null);
        }
        else
        {
            // The field is read when the animation calls back, not when it starts. If the panel
            // was opened again in between, the object therefore stays active.
            m_animation.Hide(() => SceneObject.SetActive(m_enabled));
        }
    }

    /// <summary>
    /// Membership of the owning alliance is decided first; the provider is asked about an invasion
    /// only for outsiders.
    /// </summary>
    VisitorType GetVisitorType(AllianceBuildingStateInfo info) =>
        m_isAlly ? VisitorType.AllianceMember : m_provider.IsInvadedByOwnAlliance(info) ? VisitorType.Invader : VisitorType.Other;

    StateVisualizationSettings? GetStateVisualization(WmAllianceBuildingState state, VisitorType visitor)
    {
        // An entry without a visitor type takes on the current one and so matches everybody.
        // Special entries must stand before it: a general entry for `Invaded` placed first would
        // hide one meant for `Invader`.
        foreach (var settings in m_visualizations)
            if (settings.m_state == state && (settings.m_visitorType ?? visitor) == visitor) return settings;
        return null;
    }
}
