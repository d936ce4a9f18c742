using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Shows a mark while the screen needs more of a resource than the city has.</summary>
public sealed class UiMissingResourceButton : UiServerDrivenView
{
    [Authored] public UiResourceType m_type;
    /// <summary>Defaults to the image on the same object.</summary>
    [Authored] public Image? m_image;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        (m_image ??= Get<Image>())?.Enabled = !Data.StateModel.IsAffordable(m_type);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.CityResources | UiLogicEventType.RequiredResourceChanged);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Get<UiButton>()?.SetClickCallback(OnClick);
    }

    static bool OnClick(UiButton button)
    {
        MessageBox?.ShowInfo("Resource Shop", "There is no resource shop yet");
        return true;
    }
}
