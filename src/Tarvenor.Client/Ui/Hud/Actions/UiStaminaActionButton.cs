using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Hud.Actions;

/// <summary>Shows on a button how much stamina the open screen requires.</summary>
public sealed class UiStaminaActionButton : UiServerDrivenView
{
    [Authored] public Text m_costs;
    /// <summary>Hidden if the action costs no stamina.</summary>
    [Authored] public SceneObject[] m_costDisplay = [];

    public void SetCosts(int amount)
    {
        m_costs.Value = UiTextTools.FormatResourceValue(amount);
        foreach (var part in m_costDisplay) part.SetActive(amount > 0);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        SetCosts(Data.StateModel.GetRequiredResource(UiResourceType.Stamina));
    }

    protected override void OnWake()
    {
        UpdateEventType(UiLogicEventType.RequiredResourceChanged);
        base.OnWake();
    }
}
