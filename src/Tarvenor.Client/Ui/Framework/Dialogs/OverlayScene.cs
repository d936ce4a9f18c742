using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Dialogs;

/// The scene of an overlay: a panel in the middle of a darkened screen.
abstract class OverlayScene(string titleKey) : WindowScene
{
    protected sealed override void Fill(SceneObject window)
    {
        window.OpensAndCloses<UiOverlay>();
        var room = window.Box("Frame");
        room.Plate(Looks.Dimmer);           // taps go through it to the catcher of the stack
        room.Add<VerticalLayout>(l => (l.ChildAlign, l.FillsBreadth) = (Align.MiddleCenter, false));
        Fill(window, room.TitledPanel(UiTextTools.Localize(titleKey), Align.MiddleCenter));
    }

    /// Puts views on the window, and parts into the panel. The views are on while it is open.
    protected abstract void Fill(SceneObject window, PanelPart panel);
}
