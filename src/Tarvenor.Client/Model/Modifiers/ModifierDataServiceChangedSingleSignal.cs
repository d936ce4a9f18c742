using Tarvenor.Net;

namespace Tarvenor.Model.Modifiers;

/// The server sent a modifier.
public sealed class ModifierDataServiceChangedSingleSignal : Signal<Shr.Modifier, ServerActionType>;
