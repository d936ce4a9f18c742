using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>A page of the affairs dialog. The dialog finds all classes that implement this interface.</summary>
public interface IAffairsPage
{
    AffairsSubscreen Type { get; }

    /// <summary>Fills the panel of a full screen, whose children stand side by side. The page's views are enabled while it is shown.</summary>
    void Fill(SceneObject panel, UiDialog dialog);
}
