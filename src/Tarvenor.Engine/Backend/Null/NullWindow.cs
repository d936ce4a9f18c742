/*
 * Keeps the window's state in plain properties and queues the events from Put and Resize until
 * Read hands them over.
 */
namespace Tarvenor.Engine;

/// <summary>A test double for the window, with a size and events that the test provides.</summary>
sealed class NullWindow(int width, int height, float scale = 1) : IWindow
{
    readonly List<WindowEvent> _waiting = [];

    public int Width { get; private set; } = width;
    public int Height { get; private set; } = height;
    public float Scale { get; } = scale;
    public bool IsVisible => true;
    public bool HasFocus { get; set; } = true;
    public string Title { get; set; } = "";
    public PointerShape Pointer { get; set; }
    public bool ScreenMaySleep { get; set; } = true;
    public string Clipboard { get; set; } = "";
    public bool TakesText { get; private set; }

    public void Put(in WindowEvent e) => _waiting.Add(e);
    /// <summary>
    /// The size changes at once, before the queued event is read.
    /// </summary>
    public void Resize(int width, int height)
    {
        (Width, Height) = (width, height);
        Put(new(WindowEventKind.Resized));
    }

    public void Read(List<WindowEvent> into)
    {
        // Appends to the caller's list without emptying it, then clears the queue so that each
        // event arrives once.
        into.AddRange(_waiting);
        _waiting.Clear();
    }

    public void Show() { }
    public void Raise() => HasFocus = true;
    /// <summary>
    /// The place is ignored; TakesText only records that text input is on until EndText.
    /// </summary>
    public void BeginText(Rect place) => TakesText = true;
    public void EndText() => TakesText = false;
    public void Dispose() { }
}
