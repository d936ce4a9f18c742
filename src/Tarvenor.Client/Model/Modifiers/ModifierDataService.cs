/*
 * Turns modifier responses into signals and sends the server action along, so that listeners can
 * tell a save from a delete.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Model.Modifiers;

/// <summary>Passes on the modifiers that the server sends, one by one or together.</summary>
public sealed class ModifierDataService : TvService, IModifierDataService
{
    static readonly Type[] s_associatedResponses = [typeof(Shr.Modifier), typeof(Shr.ModifierList)];

    [Inject] public ModifierDataServiceChangedSingleSignal SingleSignal { get; set; }
    [Inject] public ModifierDataServiceChangedListSignal ListSignal { get; set; }

    public override string ServiceName => "modifierdata";
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        if (response is Shr.ModifierList modifiers) ListSignal.Dispatch(modifiers, action);
        // A list ends here, after its signal, so only a single modifier goes on to resolve the
        // promise. Null matches neither test and dispatches nothing.
        if (response is not Shr.Modifier modifier) return;
        SingleSignal.Dispatch(modifier, action);
        ResolvePromise(modifier);
    }
}
