using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Parades;

/// <summary>Builds what the parade ground's popups have in common.</summary>
static class ExplanationParts
{
    /// <summary>An explanation asks for no decision, so a click beside it closes it just as its button does.</summary>
    public static void ClosesOnClick(this PanelPart panel)
    {
        var close = panel.Content.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.label.close"), height: Theme.FootButton).Add<UiButton>();
        close.Get<Button>()!.IsDefault = true;
        var beside = panel.Panel.Transform.Parent!.SceneObject.Box("Beside").Free();
        beside.Transform.SiblingIndex = 0;
        beside.Add<EmptyGraphic>();
        beside.Add<Button>();
        beside.Add<UiCloseOverlayStackOnClick>(c => c.m_buttons = [close, beside.Add<UiButton>()]);
    }
}
