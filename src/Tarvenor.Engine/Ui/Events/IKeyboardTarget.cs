namespace Tarvenor.Engine;

/// <summary>Handles keyboard input while the object has the focus.</summary>
interface IKeyboardTarget
{
    /// <summary>True if the component receives all keys and text, so that no other code handles them.</summary>
    bool TakesAll { get; }
    /// <summary>Returns false if the key was not handled.</summary>
    bool OnKey(Key key, KeyModifiers modifiers);
    void OnText(string text);
    /// <summary>Called with the preedit text of an input method.</summary>
    void OnComposing(string text);
}
