using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Base class for the scene of an overlay: a panel in the centre of a darkened screen.</summary>
abstract class OverlayScene(string titleKey) : WindowScene
{
    protected sealed override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOverlay>();
        // Clicks beside the panel go to the overlay stack's click catcher.
        Fill(window, window.QuestionPanel(UiTextTools.Localize(titleKey), stopsPointer: false));
    }

    /// <summary>Adds views to the window and controls to the panel. The views are enabled while it is open.</summary>
    protected abstract void Fill(SceneObject window, PanelPart panel);
}
