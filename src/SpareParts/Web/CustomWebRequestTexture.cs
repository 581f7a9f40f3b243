using Cardwise.Host;

namespace ZendaFramework;

/// <summary>As <see cref="CustomWebRequest"/>, for a picture. An answer that is no picture is a failure.</summary>
public sealed class CustomWebRequestTexture(EngineWebRequest request, Action<Sprite>? success, Action? failed)
{
    public EngineWebRequest web => request;

    public bool isSuccess { get; private set; }

    public async Task SendWebRequest()
    {
        Log.i("send custom web url:" + web.Address);
        if (await web.Send(async content => Sprite.Decode(web.Address, await content.ReadAsByteArrayAsync())) is { } picture)
        {
            isSuccess = true;
            success?.Invoke(picture);
            return;
        }
        Log.e($"custom web error:{web.Error},url={web.Address}");
        failed?.Invoke();
    }
}
