namespace Tarvenor.Engine;

/// The window that the game is shown in. All sizes and places are pixels of the drawn picture, origin at the bottom left.
interface IWindow : IDisposable
{
    int Width { get; }
    int Height { get; }
    /// Pixels per point: 1 on ordinary screens, 2 on fine ones. Never 0.
    float Scale { get; }
    /// False while it is minimised or wholly covered.
    bool IsVisible { get; }
    /// True while the player's keys go to it.
    bool HasFocus { get; }

    string Title { set; }
    PointerShape Pointer { set; }
    /// Off while the game runs on a wish to keep the screen awake.
    bool ScreenMaySleep { set; }
    string Clipboard { get; set; }

    /// Puts the window on the screen. Later calls do nothing.
    void Show();

    /// Brings the window to the front, if the desktop allows that.
    void Raise();

    /// Adds what happened since the last call, oldest first. Closing the window ends the program.
    void Read(List<WindowEvent> into);

    /// Keys turn into text until the end is called. The place tells input methods where to open their list.
    void BeginText(Rect place);
    void EndText();
}
