namespace Tarvenor.Engine;

/// A component that works with the keyboard while its object is selected.
interface IKeyboardTarget
{
    /// It has the whole keyboard: no key and no text reaches anybody else.
    bool TakesAll { get; }
    /// False if it has no use for the key.
    bool OnKey(Key key, KeyModifiers modifiers);
    void OnText(string text);
    /// What an input method shows before it is typed.
    void OnComposing(string text);
}
