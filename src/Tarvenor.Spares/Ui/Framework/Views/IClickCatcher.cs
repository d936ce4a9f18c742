namespace Tarvenor.Ui.Framework.Views;

/// Marks a class that tests clicks against rectangles with the methods of `ClickCatcherMixins`.
public interface IClickCatcher;
