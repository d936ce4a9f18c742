using Tarvenor.Net;

namespace Tarvenor.Model.Modifiers;

/// The server sent several modifiers.
public sealed class ModifierDataServiceChangedListSignal : Signal<Shr.ModifierList, ServerActionType>;
