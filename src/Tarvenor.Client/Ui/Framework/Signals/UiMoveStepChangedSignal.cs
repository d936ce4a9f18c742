using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player begins to move a building, goes on with it, or is done. The building is the chosen one.</summary>
public sealed class UiMoveStepChangedSignal : Signal<UiMoveStep>;
