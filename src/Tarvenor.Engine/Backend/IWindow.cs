namespace Tarvenor.Engine;

/// <summary>The game window. All sizes and positions are in pixels of the rendered picture, with the origin at the bottom left.</summary>
interface IWindow : IDisposable
{
    int Width { get; }
    int Height { get; }
    /// <summary>Pixels per point: 1 on standard displays, 2 on high-density ones. Never 0.</summary>
    float Scale { get; }
    /// <summary>False while the window is minimised or completely covered.</summary>
    bool IsVisible { get; }
    /// <summary>True while the window receives the keyboard input.</summary>
    bool HasFocus { get; }

    string Title { set; }
    PointerShape Pointer { set; }
    /// <summary>False while the game has requested that the display stays on.</summary>
    bool ScreenMaySleep { set; }
    string Clipboard { get; set; }

    /// <summary>Shows the window. Further calls have no effect.</summary>
    void Show();

    /// <summary>Brings the window to the front if the desktop permits it.</summary>
    void Raise();

    /// <summary>Adds the events since the last call, the oldest first. Closing the window quits the program.</summary>
    void Read(List<WindowEvent> into);

    /// <summary>Starts text input, which lasts until `EndText`. Input methods open their candidate list at the given position.</summary>
    void BeginText(Rect place);
    void EndText();
}
