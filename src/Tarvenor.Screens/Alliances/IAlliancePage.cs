using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>A page of the alliance dialog that members see. The dialog finds all classes that implement this interface.</summary>
public interface IAlliancePage
{
    AllianceSubScreenType Type { get; }
    /// <summary>The button of the bottom bar that is selected while the page is open.</summary>
    UiActionButtonType Button { get; }
    /// <summary>The page that the back button leads to. `Invalid` shows a button that closes the dialog instead.</summary>
    AllianceSubScreenType BackButtonTarget => AllianceSubScreenType.Invalid;

    /// <summary>Fills the panel of a full screen, whose children stand side by side. Returns the page's main view.</summary>
    UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog);
}
