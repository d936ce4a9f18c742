namespace Tarvenor.Frame.Application;

/// What the error box shows. With `Localize` the two texts are keys, else they stand as they are.
public readonly record struct GameErrorSignalData(
    string ErrorHeadline, string ErrorText, bool Localize, bool IsFatal, string url, GameErrorCallbackType CallbackType);
