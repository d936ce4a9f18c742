namespace Tarvenor.Frame.Application;

/// <summary>What the error box shows. With `Localize` the two texts are keys, else they stand as they are.</summary>
public readonly record struct GameErrorSignalData(
    string ErrorHeadline, string ErrorText, bool Localize, bool IsFatal, string url, GameErrorCallbackType CallbackType);
