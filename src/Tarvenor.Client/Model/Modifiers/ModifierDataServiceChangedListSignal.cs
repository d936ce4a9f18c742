using Tarvenor.Net;

namespace Tarvenor.Model.Modifiers;

/// <summary>The server sent several modifiers.</summary>
public sealed class ModifierDataServiceChangedListSignal : Signal<Shr.ModifierList, ServerActionType>;
