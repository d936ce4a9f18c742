using Tarvenor.Net;

namespace Tarvenor.Model.Modifiers;

/// <summary>The server sent a modifier.</summary>
public sealed class ModifierDataServiceChangedSingleSignal : Signal<Shr.Modifier, ServerActionType>;
