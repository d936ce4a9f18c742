// Avalonia without window, theme and pixels. Included: properties and styling, layout, shaping of texts, recording of what each control
// draws, and the renderer's walk over the changed areas, all on one thread; its drawing calls end in an empty implementation.
using Avalonia;
using Avalonia.Headless;
using Tarvenor.Benchmarks;

AppBuilder.Configure<Application>()
    .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = true, ShouldRenderOnUIThread = true })
    .UseHarfBuzz().WithInterFont().SetupWithoutStarting();
Measure.Run(new AvaloniaUi(), args);
