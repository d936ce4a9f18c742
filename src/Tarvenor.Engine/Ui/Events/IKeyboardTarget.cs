namespace Tarvenor.Engine;

/// Handles keyboard input while the object has the focus.
interface IKeyboardTarget
{
    /// True if the component receives all keys and text, so that no other code handles them.
    bool TakesAll { get; }
    /// Returns false if the key was not handled.
    bool OnKey(Key key, KeyModifiers modifiers);
    void OnText(string text);
    /// Called with the preedit text of an input method.
    void OnComposing(string text);
}
