namespace Cardwise.Server.Tests;

/// <summary>
/// What the server answers, asked from top to bottom in both its forms. Every endpoint needs a line; the first that succeeds is also
/// the pattern for its broken requests.
/// </summary>
public static class Cases
{
    private const string Levels = "version=0&bundleid=7&language=en&userid=0";
    private const string Profile = "{'userid':'$me','userinfo':'{\\'name\\':\\'Zoë\\'}','wordDictionary':'{}'}";
    private const string Gifts = "GET /api/game/compensation/?platform=1&userId=";
    public const string Challenge = "GET /api/game/daily_challenge/level/?language=en&platform=1&date=";
    public const string Ranking = "GET /api/game/daily_challenge/ranking/pull_v2/?language=en&platform=1&partition=0";

    private const string Ana = "{'name':'Ana','password':'open sesame','isNew':0}";
    private const string Login = "{'userid':'$me','access_token':'$accessToken','fbid':'$accountId'}";
    private const string Bearer = "AUTHORIZATION: Bearer $token";

    private const string FeedBack =
        "{'comment_entry':3,'current_level':9,'review_content':'Hi','game_version':'1','user_language':'en','device_type':2,'device_model':'pc',"
        + "'user_id':'$me','email':'','star':0}";

    public static readonly Case[] All =
    [
        new("GET /api/common/timestamp/", Holds: "{'timestamp':1754481600}"),
        new("GET /api/nowhere/", Code: 404),
        new("POST /api/common/timestamp/", Code: 404),

        new("POST /api/user/account/deviceid/", "{'deviceId':'other','platform':1}", Holds: "'token':'"),
        new("POST /api/user/account/deviceid/", "{'deviceId':'','platform':1}", 400),
        new("POST /api/user/account/deviceid/", $"{{'deviceId':'{new string('x', 129)}','platform':1}}", 400),
        new("POST /api/user/account/deviceid/", "{'deviceId':'a','deviceId':'b','platform':1}", 400),
        new("POST /api/user/account/deviceid/", "['deviceId']", 400),
        new("POST /api/user/account/deviceid/", new string(' ', 256 * 1024 + 1), 413),

        new("POST /api/user/userinfo/?userid=$me&func=push", Profile),
        new("POST /api/user/userinfo/?userid=$me&func=push", Profile.Replace("Zoë", "Thief"), 401) { IsStranger = true },
        new("POST /api/user/userinfo/?userid=$userId&func=push", Profile.Replace("$me", "$userId"), 401),
        new("POST /api/user/userinfo/?userid=111111111&func=push", Profile.Replace("$me", "111111111"), 401),
        new("POST /api/user/userinfo/?userid=$me&func=push", Profile.Replace("$me", "$userId"), 400),
        new("POST /api/user/userinfo/?userid=$me&func=push", Profile.Replace("'{}'", "'{'"), 400),
        new("POST /api/user/userinfo/?userid=$me&func=push", Profile.Replace("Zoë", new string('x', 65)), 400),
        new("POST /api/user/userinfo/?userid=$me&func=push", Profile.Replace("Zoë", "Zo\\\\në"), 400),
        new("POST /api/user/userinfo/?userid=$me&func=push", Profile.Replace("'{}'", "'{\\'3\\':2147483647,\\'4\\':1}'"), 400),
        new("GET /api/user/userinfo_v2/?userid=$me&func=push", Holds: Profile) { IsStranger = true },
        new("GET /api/user/userinfo_v2/?userid=$userId&func=push", Code: 404),
        new("GET /api/user/userinfo_v2/?userid=0&func=push", Code: 400),
        new("GET /api/user/userinfo_v2/?userid=../server&func=push", Code: 400),
        new("POST /api/user/info-record/?userid=$me", "{'userInfo':'{}'}"),
        new("POST /api/user/info-record/?userid=$me", "{'userInfo':'{}'}", 401) { IsStranger = true },

        new("GET /api/data/bundle_resource/?platform=pc&packageVersion=1.0", Holds: "'result':{}"),
        new("GET /api/data/bundle_resource/", Code: 400),
        new("POST /api/fcm/collect/", "{'uuid':'$me','fcm_token':'t','utc_offset':2,'location_info':'','platform':1,'push_flag':1}", Holds: "'result':'"),

        new("GET /api/data/get_words/?words=FEET,NOWORD&language=en", Holds: "{'word':'FEET','exist':1,"),
        new("GET /api/data/get_words/?words=SUPERMAN&language=en", Holds: "'content':[{'POS':'noun','definition':'a man with powers that no real person has, like the hero of the comics'}]"),
        new("GET /api/data/get_words/?words=LEONES&language=es", Holds: "'POS':'sustantivo masculino','definition':'león: animal salvaje con melena'"),
        new("GET /api/data/get_words/?words=COSAS&language=es", Holds: "'content':[{'POS':'sustantivo femenino','definition':'objeto, todo lo que existe'}]"),
        new("GET /api/data/get_words/?words=PUDO&language=es", Holds: "'content':[{'POS':'verbo','definition':'tener fuerza, tiempo o permiso para hacer algo'}]"),
        new("GET /api/data/get_words/?words=SOLOS&language=es", Holds: "'content':[{'POS':'adjetivo','definition':'sin compañía'}]"),
        new("GET /api/data/get_words/?words=PERRITOS&language=es", Holds: "'content':[{'POS':'sustantivo masculino','definition':'perro pequeño'}]"),
        new("GET /api/data/get_words/?words=ANIMAIS&language=pt", Holds: "'content':[{'POS':'substantivo masculino','definition':'ser vivo que sente e se move'}]"),
        new("GET /api/data/get_words/?words=PUBLICAS&language=pt", Holds: "'content':[{'POS':'adjetivo','definition':'pública: de todos'}]"),
        new("GET /api/data/get_words/?words=M%C3%9ASICA&language=pt", Holds: "'definition':'música: canção; arte de combinar os sons'"),
        new("GET /api/data/get_words/?words=CASA&language=xx", Holds: "'exist':0"),
        new("GET /api/data/get_words/?words=NOWORD&language=en", Holds: "{'word':'NOWORD','exist':0,'gender':0,'content':[]}"),
        new($"GET /api/data/get_words/?words={string.Join(',', Enumerable.Repeat("CAT", 25))}&language=en"),
        new($"GET /api/data/get_words/?words={string.Join(',', Enumerable.Repeat("CAT", 26))}&language=en", Code: 400),
        new("GET /api/data/get_words/?language=en", Code: 400),

        new($"GET /api/game/hot_fix/info/?{Levels}", Holds: "'Opened':false"),
        new($"GET /api/game/hot_fix/data/?{Levels}", Code: 404),
        new("GET /files/levels/?group=A", Code: 404),
        new($"GET /api/game/hot_fix/info/?{Levels}", Holds: "'Opened':true") { File = ("levels/rows/A.json", "[{'id':5}]") },
        new($"GET /api/game/hot_fix/data/?{Levels}", Holds: "'BoardData':{'new':'") { File = ("levels/boards/new.json", "{}") },
        new("GET $D", Holds: "{'GridDataMap':{'5':'"),
        new("GET $B", Holds: "{'GridDataMap':{'6':'") { File = ("levels/rows/B.json", "[{'id':6}]") },
        new("GET /files/levels/?group=../info", Code: 404) { File = ("levels/info.json", "{'Version':3,'Forced':true,'MinBundleIdVersion':7}") },
        new($"GET /api/game/hot_fix/info/?{Levels}", Holds: "'Opened':true,'Forced':true"),
        new($"GET /api/game/hot_fix/info/?{Levels.Replace("version=0", "version=3")}", Holds: "'Opened':true,'Forced':false"),
        new($"GET /api/game/hot_fix/info/?{Levels.Replace("=7", "=6")}", Holds: "'Opened':false"),

        new($"{Gifts}$me", Holds: "'result':[]"),
        new($"{Gifts}$me", Holds: "'result':[{'id':'all','userId':'$me','minBundleId':0,'title':'Hi','des':'','reward':{'1001':5}}]")
            { File = ("gifts.json", "[{'id':'his','userId':'111111111'},{'id':'all','title':'Hi','reward':{'1001':5}}]") },
        new($"{Gifts}$me", Holds: "'result':[{'id':'all',") { File = ("gifts.json", "[{'id':'half") },
        new($"{Gifts}$me", Holds: "'result':[{'id':'mended',") { File = ("gifts.json", "[null,{'id':'mended'}]") },
        new($"{Gifts}$me", Code: 401) { IsStranger = true },
        new($"{Gifts}111111111", Code: 401),
        new("GET /api/game/compensation/?userId=$me", Code: 400),

        new(Challenge, Holds: "'date':'$today','gridDataJson':'{\\'uid\\':\\'day218\\'"),
        new(Challenge + "20260101", Holds: "day366"),
        new(Challenge + "20260102", Holds: "day001"),
        new(Challenge + "20241231", Holds: "day366"),
        new(Challenge, Holds: "'rewardRank':[1,2,3,10,20,50,100,200,500,999999],'rankshowType':[0.0,0.0,0.0,0.0,0.0,0.0,0.1,0.2,0.5,0.0],'rewardValue':[[[1001,1000],"),
        new(Challenge + "20250230", Code: 400),
        new($"{Ranking}&userID=$me&date=", Holds: "'currentUser':null") { IsStranger = true },
        new($"{Ranking}&userID=0&date=20250805", Holds: "{'date':'20250805','language':'en','platform':'1','partition':0,'rankingLength':999}"),
        new($"{Ranking}&userID=12345&date=", Code: 400),
        new($"{Ranking}&userID=$me&date=20250807", Code: 404),
        PushScore(5000) with { Holds = "{'ranking':1,'timestamp':1754481600}" },
        PushScore(0, "20250805") with { Holds = "'ranking':1000," },
        PushScore(6000, "20250804") with { Code = 404 },
        PushScore(6000, "20250807") with { Code = 404 },
        PushScore(6000, "") with { Code = 400 },
        PushScore(-1) with { Code = 400 },
        PushScore(int.MaxValue) with { Code = 400 },
        PushScore(6000, name: new string('x', 65)) with { Code = 400 },
        PushScore(6000, name: "Zo\\në") with { Code = 400 },
        PushScore(10) with { Body = PushScore(6000).Body, Code = 400 },
        PushScore(6000) with { Body = PushScore(6000, "20250805").Body, Code = 400 },
        PushScore(6000) with { IsStranger = true, Code = 401 },
        PushScore(6000, player: "111111111") with { Code = 401 },
        new($"{Ranking}&userID=$me&date=", Holds: "'avatarId':3,'avatarUrl':'','avatarBoard':2,'avatarBG':0,'score':5000},{'ranking':2,"),
        new($"{Ranking}&userID=$me&date=$today", Holds: "'currentUser':{'ranking':1,'score':5000,'userId':'$me',"),
        new("GET /api/user/userinfo_v2/?userid=020306998&func=push", Holds: "{'userid':'020306998','userinfo':'{\\'name\\':"),
        new("GET /api/user/userinfo_v2/?userid=020306999&func=push", Code: 404),

        new("POST /api/user/account/password/", Ana, 401),
        new("POST /api/user/account/password/", Ana.Replace(":0", ":1"), Holds: "'expires':1759665600"),
        new("POST /api/user/account/password/", Ana.Replace(":0", ":1").Replace("Ana", " aNA").Replace("open", "shut"), 409),
        new("POST /api/user/account/password/", Ana.Replace(":0", ":1").Replace("Ana", " aNA"), Holds: "'name':'Ana'"),
        new("POST /api/user/account/password/", Ana.Replace("open sesame", "1234567"), 400),
        new("POST /api/user/account/password/", Ana.Replace("Ana", "Fourteen chars"), 400),
        new("POST /api/user/account/password/", Ana.Replace("open", "shut"), 401),
        new("POST /api/user/account/password/", Ana.Replace("Ana", "ANA"), Holds: "'name':'Ana'"),
        new("POST /api/user/login/facebook/?userid=$me", Login.Replace("$accessToken", "$accountId"), 401),
        new("POST /api/user/login/facebook/?userid=$me", Login.Replace("$accountId", "$me"), 401),
        new("POST /api/user/login/facebook/?userid=$me", Login, Holds: "'loginid':'$accountId'"),
        new("GET /api/user/user-archive/download-url/", Holds: "{'download_url':''}") { Header = Bearer },
        new("GET /api/user/user-archive/download-url/", Code: 401),
        new("GET /api/user/user-archive/uploads-pre/", Code: 401) { Header = "AUTHORIZATION: Bearer $accessToken" },
        new("GET /api/user/user-archive/uploads-pre/") { Header = Bearer },
        new("GET $download_url", Code: 404),
        new("PUT $presigned_url", "first copy"),
        new("PUT $presigned_url", "", 400),
        new("PUT $download_url", "by the wrong ticket", 403),
        new("PUT /files/copy/?ticket=$token", "by no ticket", 403),
        new("GET $presigned_url", Code: 403),
        new("GET /api/user/user-archive/download-url/") { Header = Bearer },
        new("GET $download_url&t=1", Holds: "first copy"),

        new("POST /api/user/feedback/", FeedBack, Holds: "'result':['"),
        new("POST /api/user/feedback/", FeedBack.Replace("$me", "0")) { IsStranger = true },
        new("POST /api/user/feedback/", FeedBack, 401) { IsStranger = true },
        new("POST /api/user/feedback/", FeedBack.Replace("$me", "../x"), 400),
        new("POST /api/user/feedback/", FeedBack.Replace("Hi", new string('x', 501)), 400),
        new("GET /api/user/logs/uploads/?user=$me", Code: 401) { IsStranger = true },
        new("GET /api/user/logs/uploads/?user=$me", Holds: "'user':'$me'"),
        new("PUT $url", "a log"),
        new("GET $url", Code: 404),

        new("GET /api/user/data-archive/uploads-pre/?user=$me", Code: 401) { IsStranger = true },
        new("GET /api/user/data-archive/uploads-pre/?user=111111111", Code: 401),
        new("GET /api/user/data-archive/uploads-pre/?user=$me", Holds: "'user':'$me'"),
        new("GET /api/user/data-archive/download-url/?user=$me", Code: 404),
        new("POST /api/user/data-archive/uploads-ok/?user=$me", "{'url':'/','user':'$me'}", 404),
        new("PUT $url", "his copy"),
        new("POST /api/user/data-archive/uploads-ok/?user=$me", "{'url':'/','user':'$me'}", Holds: "'time':1754481600"),
        new("POST /api/user/data-archive/uploads-ok/?user=$me", "{'url':'/','user':'111111111'}", 400),
        new("GET /api/user/data-archive/download-url/?user=$me", Code: 401) { IsStranger = true },
        new("GET /api/user/data-archive/download-url/?user=$me", Holds: "'user':'$me'"),
        new("GET $url", Holds: "his copy"),
        new("GET /api/user/common/uploads/?user=$me&suffix=png&func=share", Code: 403),
    ];

    public static Case PushScore(int score, string date = "$today", string player = "$me", string name = "Zoë") => new(
        $"POST /api/game/daily_challenge/ranking/push/?userID={player}&score={score}&date={date}&func=pushuserrank",
        $"{{'userID':'{player}','userName':'{name}','avatarId':3,'avatarUrl':'','avatarBoard':2,'avatarBG':0,'language':'en','platform':1,"
        + $"'score':{score},'date':'{date}','playTime':0,'partition':0}}");
}
