namespace Tarvenor.Ui.Framework.Views;

/// <summary>Marks a class that tests clicks against rectangles with the methods of `ClickCatcherMixins`.</summary>
public interface IClickCatcher;
