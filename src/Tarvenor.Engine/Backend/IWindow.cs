namespace Tarvenor.Engine;

/// The game window. All sizes and positions are in pixels of the rendered picture, with the origin at the bottom left.
interface IWindow : IDisposable
{
    int Width { get; }
    int Height { get; }
    /// Pixels per point: 1 on standard displays, 2 on high-density ones. Never 0.
    float Scale { get; }
    /// False while the window is minimised or completely covered.
    bool IsVisible { get; }
    /// True while the window receives the keyboard input.
    bool HasFocus { get; }

    string Title { set; }
    PointerShape Pointer { set; }
    /// False while the game has requested that the display stays on.
    bool ScreenMaySleep { set; }
    string Clipboard { get; set; }

    /// Shows the window. Further calls have no effect.
    void Show();

    /// Brings the window to the front if the desktop permits it.
    void Raise();

    /// Adds the events since the last call, the oldest first. Closing the window quits the program.
    void Read(List<WindowEvent> into);

    /// Starts text input, which lasts until `EndText`. Input methods open their candidate list at the given position.
    void BeginText(Rect place);
    void EndText();
}
