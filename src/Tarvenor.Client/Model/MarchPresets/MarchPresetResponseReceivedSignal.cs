using Tarvenor.Net;

namespace Tarvenor.Model.MarchPresets;

/// <summary>The server sent a preset: `SAVE` for one to keep, `DELETE` for one that is gone.</summary>
public sealed class MarchPresetResponseReceivedSignal : Signal<Shr.MarchPreset, ServerActionType>;
