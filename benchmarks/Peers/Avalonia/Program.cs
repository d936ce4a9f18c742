// Avalonia without a window, a theme and pixels. It includes properties and styling, layout, text shaping, the recording of each control's
// drawing commands, and the renderer's traversal of dirty areas, all on one thread. The drawing backend is an empty implementation.
using Avalonia;
using Avalonia.Headless;
using Tarvenor.Benchmarks;

AppBuilder.Configure<Application>()
    .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = true, ShouldRenderOnUIThread = true })
    .UseHarfBuzz().WithInterFont().SetupWithoutStarting();
Measure.Run(new AvaloniaUi(), args);
