using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances;

/// A page of the alliance dialog that members see. The dialog finds all classes that implement this interface.
public interface IAlliancePage
{
    AllianceSubScreenType Type { get; }
    /// The button of the bottom bar that is selected while the page is open.
    UiActionButtonType Button { get; }
    /// The page that the back button leads to. `Invalid` shows a button that closes the dialog instead.
    AllianceSubScreenType BackButtonTarget => AllianceSubScreenType.Invalid;

    /// Fills the panel of a full screen, whose children stand side by side. Returns the page's main view.
    UiServerDrivenView Fill(SceneObject panel, UiAlliancesDialog dialog);
}
